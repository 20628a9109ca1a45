/*
 * Finds the course that a link names, as a space, and draws the course screen inside the link's
 * route, with a skeleton or a retry view until the space is there.
 */
import { RetryView } from '@/components/containers/RetryView';
import type { ScreenProps } from '@/routes/routes';
import { CourseSkeleton } from '@/screens/courses/CourseSkeleton';

import { EmbeddedScreen } from '../groups/EmbeddedScreen';
import { useLinkedSpace } from './useLinkedSpace';

/** Opens the course at its top, whatever the section. */
export function CourseSectionLinking({ route }: ScreenProps<'CourseSectionLinking'>) {
  // Without a `delay`, a missing course is left as soon as the timer of 0 ms fires.
  const { space, isLoading, retry, communityId } = useLinkedSpace(route.params, {
    category: 'Course Linking',
    message: 'Course not found',
  });
  if (isLoading) return <CourseSkeleton />;
  if (retry) return <RetryView onRetry={retry} />;
  if (!space?.id) return null;
  // An id of 0 isn't passed on as the text '0'.
  return (
    <EmbeddedScreen
      name="CourseScreen"
      whileLoading={<CourseSkeleton />}
      paramsFromProps={{ communityId: String(communityId || ''), spaceId: space.id }}
    />
  );
}
