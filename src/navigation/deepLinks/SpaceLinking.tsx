/*
 * Opens whichever screen suits the type of a link's space, inside the link's own route. The space
 * decides the screen, and the screen's shared options decide whether this route shows its header,
 * so that there is one bar and not two.
 */
import { useLayoutEffect } from 'react';

import { RetryView } from '@/components/containers/RetryView';
import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';
import { getSpaceScreenBySpace } from '@/data/spaces/getSpaceScreen';
import type { Space } from '@/data/spaces/records';
import type { ScreenProps } from '@/routes/routes';
import { PlainHeader } from '@/screens/spaces/feed/PlainHeader';

import { EmbeddedScreen } from '../groups/EmbeddedScreen';
import { sharedScreens } from '../groups/sharedScreens';
import { useLinkedSpace } from './useLinkedSpace';

export function SpaceLinking({ route, navigation }: ScreenProps<'SpaceLinking'>) {
  const { space, isLoading, retry, communityId } = useLinkedSpace(route.params, {
    category: 'Space Linking',
    message: 'Space not found',
    delay: 1000,
  });
  const screen = space?.id ? getEmbeddedScreen(space) : undefined;
  // Until the screen is there, and below screens without a bar of their own, this one's leads back.
  const hasOwnBar = Boolean(screen && sharedScreens[screen].options?.headerShown === false);
  // A layout effect, so the header changes before the new content is painted and doesn't flash.
  useLayoutEffect(
    () => navigation.setOptions({ headerShown: !hasOwnBar }),
    [navigation, hasOwnBar],
  );
  if (isLoading) return <SpaceScreenSkeleton />;
  if (retry) return <RetryView onRetry={retry} />;
  if (!space?.id || !screen) return null;
  // Gets no params, so no community is named for it and the current one holds.
  if (screen === 'SpaceNotFoundScreen') return <EmbeddedScreen name={screen} />;
  // With this route's header hidden, the loading state needs a plain one until the screen draws
  // its own.
  return (
    <EmbeddedScreen
      name={screen}
      whileLoading={
        <>
          {hasOwnBar && <PlainHeader title="" />}
          <SpaceScreenSkeleton />
        </>
      }
      paramsFromProps={{ communityId: String(communityId || ''), spaceId: space.id }}
    />
  );
}

function getEmbeddedScreen(space: Space) {
  const { screen } = getSpaceScreenBySpace(space);
  // The name is used as a key of `sharedScreens`, so whatever is returned here has to be
  // registered there. Image spaces are drawn by the basic screen.
  return screen === 'ImageSpaceScreen' ? 'BasicSpaceScreen' : screen;
}
