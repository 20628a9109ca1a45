import { useLayoutEffect } from 'react';

import { RetryView } from '@/components/containers/RetryView';
import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';
import { getSpaceScreenBySpace } from '@/data/spaces/getSpaceScreen';
import type { ScreenProps } from '@/routes/routes';

import { EmbeddedScreen } from '../groups/EmbeddedScreen';
import { useLinkedSpace } from './useLinkedSpace';

export function SpaceLinking({ route, navigation }: ScreenProps<'SpaceLinking'>) {
  const { space, isLoading, retry, communityId } = useLinkedSpace(route.params, {
    category: 'Space Linking',
    message: 'Space not found',
    delay: 1000,
  });
  // A space's screen brings the way back in a bar of its own.
  const needsHeader = Boolean(retry);
  useLayoutEffect(
    () => navigation.setOptions({ headerShown: needsHeader }),
    [navigation, needsHeader],
  );
  if (isLoading) return <SpaceScreenSkeleton />;
  if (retry) return <RetryView onRetry={retry} />;
  if (!space?.id) return null;

  const { screen } = getSpaceScreenBySpace(space);
  if (screen === 'SpaceNotFoundScreen') return <EmbeddedScreen name={screen} />;
  return (
    <EmbeddedScreen
      name={screen === 'ImageSpaceScreen' ? 'BasicSpaceScreen' : screen}
      paramsFromProps={{ communityId: String(communityId || ''), spaceId: space.id }}
    />
  );
}
