/*
 * Finds the lesson's course through the link's space slug, then replaces itself with the lesson.
 * Until then it shows the course skeleton, or a retry view.
 */
import { useEffect, useEffectEvent } from 'react';

import { RetryView } from '@/components/containers/RetryView';
import type { ScreenProps } from '@/routes/routes';
import { CourseSkeleton } from '@/screens/courses/CourseSkeleton';

import { useLinkedSpace } from './useLinkedSpace';

/** Gives way to the lesson, so that going back doesn't return here. */
export function LessonLinking({ route, navigation }: ScreenProps<'LessonLinking'>) {
  const { space, isLoading, retry } = useLinkedSpace(route.params, {
    category: 'Lesson Linking',
    message: 'Lesson not found',
  });

  const openLesson = useEffectEvent((courseId: number) =>
    navigation.replace('CourseLesson', { courseId, lessonId: route.params.lessonId }),
  );
  // `isLoading` also covers the switch of community, so a course that is found early doesn't open
  // before the switch is over. The effect depends on the id alone and ignores a new object for the
  // same course.
  const courseId = isLoading ? undefined : space?.id;
  useEffect(() => {
    if (courseId !== undefined) openLesson(courseId);
  }, [courseId]);

  if (retry) return <RetryView onRetry={retry} />;
  return isLoading ? <CourseSkeleton /> : null;
}
