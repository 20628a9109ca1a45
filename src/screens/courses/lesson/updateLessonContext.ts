import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import type { CourseLesson } from '@/data/courses/records';
import type { AppRoutes } from '@/routes/routes';

type NextLesson = {
  /** Of the lesson's tab. */
  navigation: NavigationProp<ParamListBase>;
  nextLesson: CourseLesson;
  /** From 0, among all lessons of the course. */
  lessonPosition: number;
  lessonsLength: number;
  currentCourseId: number | string;
};

/** Shows the next lesson on the screen that is open. */
export function updateLessonContext({
  navigation,
  nextLesson,
  lessonPosition,
  lessonsLength,
  currentCourseId,
}: NextLesson) {
  const params: AppRoutes['CourseLesson'] = {
    courseId: currentCourseId,
    lessonId: nextLesson.id,
    lessonsIndex: lessonPosition,
    lessonsLength,
    shouldDefaultToComments: false,
    parentMessageId: undefined,
    shouldShowQuizResults: false,
  };
  // The params of the tab tell analytics which lesson is seen, those of its parent tell the screen.
  navigation.setParams(params);
  navigation.getParent()?.setParams(params);
  return { nextLesson, lessonPosition };
}
