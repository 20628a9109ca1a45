import type { ReactNode } from 'react';

import { ScreenNameContext } from '@/richText/view/screenName';
import type { EmbeddedParams } from '@/routes/routes';

import { InCommunity } from './InCommunity';
import { sharedScreens } from './sharedScreens';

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
  return (
    <ScreenNameContext value={name}>
      <InCommunity communityId={communityId}>
        <Screen paramsFromProps={paramsFromProps} whileLoading={whileLoading} />
      </InCommunity>
    </ScreenNameContext>
  );
}
