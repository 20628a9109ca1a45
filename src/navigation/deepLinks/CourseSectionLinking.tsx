import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';
import type { ScreenProps } from '@/routes/routes';

import { EmbeddedScreen } from '../groups/EmbeddedScreen';
import { useLinkedSpace } from './useLinkedSpace';

/** Opens the course at its top, whatever the section. */
export function CourseSectionLinking({ route }: ScreenProps<'CourseSectionLinking'>) {
  const { space, isLoading, communityId } = useLinkedSpace(route.params, {
    category: 'Course Linking',
    message: 'Course not found',
  });
  if (isLoading) return <SpaceScreenSkeleton />;
  if (!space?.id) return null;
  return (
    <EmbeddedScreen
      name="CourseScreen"
      paramsFromProps={{ communityId: String(communityId || ''), spaceId: space.id }}
    />
  );
}
