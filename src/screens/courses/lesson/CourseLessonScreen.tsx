import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { View } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';
import type { CourseLesson } from '@/data/courses/records';
import { useQuizAttempt } from '@/data/courses/useQuizAttempt';

import { CourseQuizTemplate } from '../quiz/CourseQuizTemplate';
import { CourseLessonTemplate } from './CourseLessonTemplate';
import { useLessonProgress } from './useLessonProgress';
import { useLessonQuiz } from './useLessonQuiz';

type LessonTabProps = {
  navigation: NavigationProp<ParamListBase>;
  courseId: number | string;
  lesson: CourseLesson;
  lessonsIndex?: number;
  lessonsLength?: number;
  shouldShowQuizResults: boolean;
};

/** The first tab of a lesson: what there is to learn. */
export function CourseLessonScreen({
  navigation,
  courseId,
  lesson,
  lessonsIndex,
  lessonsLength,
  shouldShowQuizResults,
}: LessonTabProps) {
  const progress = useLessonProgress({ courseId, lesson, lessonsLength, navigation });
  // Another lesson starts at its top, with a state of its own.
  if (!lesson.quiz) return <CourseLessonTemplate key={lesson.id} lesson={lesson} {...progress} />;
  return (
    <QuizLesson
      key={lesson.id}
      place={{ courseId, lesson, lessonsIndex, lessonsLength }}
      shouldShowQuizResults={shouldShowQuizResults}
      handleLessonProgress={progress.handleLessonProgress}
    />
  );
}

type QuizLessonProps = {
  place: Parameters<typeof useLessonQuiz>[0];
  shouldShowQuizResults: boolean;
  handleLessonProgress: ReturnType<typeof useLessonProgress>['handleLessonProgress'];
};

function QuizLesson({ place, shouldShowQuizResults, handleLessonProgress }: QuizLessonProps) {
  const { courseId, lesson } = place;
  const quiz = useLessonQuiz(place);
  const { quizAttempt, isLoadingQuizAttempt, refetchQuizAttempt } = useQuizAttempt({
    attemptId: Number(lesson.latest_quiz_attempt_id),
    quizId: Number(lesson.quiz?.id),
    courseId,
    lessonId: lesson.id,
    getAttemptEnabled: Boolean(lesson.latest_quiz_attempt_id),
  });
  if (isLoadingQuizAttempt) {
    return (
      <View style={{ flex: 1, justifyContent: 'center' }}>
        <Spinner size="large" />
      </View>
    );
  }
  return (
    <CourseQuizTemplate
      lesson={lesson}
      quizAttempt={quizAttempt}
      reloadAttempt={() => void refetchQuizAttempt()}
      shouldShowQuizResultsOnStart={shouldShowQuizResults}
      handleLessonProgress={handleLessonProgress}
      {...quiz}
    />
  );
}
