import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';
import { RetryView } from '@/components/containers/RetryView';
import { useDrippedDateInfo } from '@/data/courses/useDrippedDateInfo';
import type { ScreenProps } from '@/routes/routes';
import { toRecordId } from '@/utils/toRecordId';

import { LockedCourseLessonTemplate } from './lesson/LockedCourseLessonTemplate';
import { useOpenedLesson } from './useOpenedLesson';

/** Stands in for a lesson that the member can't open yet, and gives way to it when its time comes. */
export function LockedCourseLessonScreen({
  navigation,
  route,
}: ScreenProps<'LockedCourseLessonScreen'>) {
  const courseId = toRecordId(route.params.courseId);
  const lessonId = toRecordId(route.params.lessonId);
  const { lesson, isMissing, refetch } = useOpenedLesson({ courseId, lessonId });

  const { formattedDrippedAt, shouldShowDrippedDate } = useDrippedDateInfo(lesson?.dripped_at);
  const isReleased =
    formattedDrippedAt !== null &&
    !shouldShowDrippedDate &&
    !lesson?.needs_to_complete_previous_lesson;
  const openLesson = useEffectEvent(() =>
    navigation.replace('CourseLesson', { courseId, lessonId }),
  );
  useEffect(() => {
    if (isReleased) openLesson();
  }, [isReleased]);

  if (isMissing) return <RetryView onRetry={() => void refetch()} />;
  if (lesson) return <LockedCourseLessonTemplate lesson={lesson} />;
  return (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <Spinner />
    </View>
  );
}
