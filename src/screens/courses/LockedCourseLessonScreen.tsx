import { View } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';
import { RetryView } from '@/components/containers/RetryView';
import type { ScreenProps } from '@/routes/routes';
import { toRecordId } from '@/utils/toRecordId';

import { LockedCourseLessonTemplate } from './lesson/LockedCourseLessonTemplate';
import { useOpenedLesson } from './useOpenedLesson';

/** Stands in for a lesson that the member can't open yet. */
export function LockedCourseLessonScreen({ route }: ScreenProps<'LockedCourseLessonScreen'>) {
  const { lesson, isMissing, refetch } = useOpenedLesson({
    courseId: toRecordId(route.params.courseId),
    lessonId: toRecordId(route.params.lessonId),
  });
  if (isMissing) return <RetryView onRetry={() => void refetch()} />;
  if (lesson) return <LockedCourseLessonTemplate lesson={lesson} />;
  return (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <Spinner />
    </View>
  );
}
