import { NavigationContext } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { ScreenNameContext } from '@/richText/view/screenName';
import type { EmbeddedParams } from '@/routes/routes';

import { sharedScreens } from './sharedScreens';
import { useWayIntoCommunity } from './useWayIntoCommunity';

type EmbeddedScreenProps = {
  [Name in keyof EmbeddedParams]: { name: Name; paramsFromProps?: EmbeddedParams[Name] };
}[keyof EmbeddedParams] & {
  /** What the link has shown so far. */
  whileLoading?: ReactNode;
};

/** Draws a shared screen inside the screen of a link, which keeps its own route. */
export function EmbeddedScreen({ name, paramsFromProps, whileLoading }: EmbeddedScreenProps) {
  const { screen: Screen } = sharedScreens[name];
  const { communityId } = { communityId: undefined, ...paramsFromProps };
  const navigation = useWayIntoCommunity(communityId);
  return (
    <ScreenNameContext value={name}>
      <NavigationContext value={navigation}>
        <Screen paramsFromProps={paramsFromProps} whileLoading={whileLoading} />
      </NavigationContext>
    </ScreenNameContext>
  );
}
