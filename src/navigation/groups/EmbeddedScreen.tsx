import { NavigationContext } from '@react-navigation/native';

import { ScreenNameContext } from '@/richText/view/screenName';
import type { EmbeddedParams } from '@/routes/routes';

import { sharedScreens } from './sharedScreens';
import { useWayIntoCommunity } from './useWayIntoCommunity';

type EmbeddedScreenProps = {
  [Name in keyof EmbeddedParams]: { name: Name; paramsFromProps?: EmbeddedParams[Name] };
}[keyof EmbeddedParams];

/** Draws a shared screen inside the screen of a link, which keeps its own route. */
export function EmbeddedScreen({ name, paramsFromProps }: EmbeddedScreenProps) {
  const { screen: Screen } = sharedScreens[name];
  const { communityId } = { communityId: undefined, ...paramsFromProps };
  const navigation = useWayIntoCommunity(communityId);
  return (
    <ScreenNameContext value={name}>
      <NavigationContext value={navigation}>
        <Screen paramsFromProps={paramsFromProps} />
      </NavigationContext>
    </ScreenNameContext>
  );
}
