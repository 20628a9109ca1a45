import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';
import { getSpaceScreenBySpace } from '@/data/spaces/getSpaceScreen';
import type { ScreenProps } from '@/routes/routes';

import { EmbeddedScreen } from '../groups/EmbeddedScreen';
import { useLinkedSpace } from './useLinkedSpace';

export function SpaceLinking({ route }: ScreenProps<'SpaceLinking'>) {
  const { space, isLoading, communityId } = useLinkedSpace(route.params, {
    category: 'Space Linking',
    message: 'Space not found',
    delay: 1000,
  });
  if (isLoading) return <SpaceScreenSkeleton />;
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
