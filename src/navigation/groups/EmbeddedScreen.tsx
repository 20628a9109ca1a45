import { ScreenNameContext } from '@/richText/view/screenName';
import type { EmbeddedParams } from '@/routes/routes';

import { sharedScreens } from './sharedScreens';

type EmbeddedScreenProps = {
  [Name in keyof EmbeddedParams]: { name: Name; paramsFromProps?: EmbeddedParams[Name] };
}[keyof EmbeddedParams];

/** Draws a shared screen inside the screen of a link, which keeps its own route. */
export function EmbeddedScreen({ name, paramsFromProps }: EmbeddedScreenProps) {
  const { screen: Screen } = sharedScreens[name];
  return (
    <ScreenNameContext value={name}>
      <Screen paramsFromProps={paramsFromProps} />
    </ScreenNameContext>
  );
}
