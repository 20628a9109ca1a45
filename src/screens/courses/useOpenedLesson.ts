import { useNavigation } from '@react-navigation/native';

import { useGetCourseLesson } from '@/data/courses/queries';
import { showToast } from '@/device/toast/showToast';
import type { AppNavigation } from '@/routes/routes';

type OpenedLesson = { courseId: number | string; lessonId: number | string };

/** For the screen of a lesson: when the lesson can't be had, it closes and says why. */
export function useOpenedLesson(lesson: OpenedLesson) {
  const navigation = useNavigation<AppNavigation>();
  const { data, ...query } = useGetCourseLesson({
    ...lesson,
    onRefusal({ message }) {
      showToast(message);
      if (navigation.canGoBack()) navigation.goBack();
    },
  });
  return { lesson: data, ...query };
}
