import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { asList } from '@/api/query/asList';
import { useAskFirst } from '@/components/sheets/useAskFirst';
import { getOpenQuestions } from '@/data/courses/openQuestions';
import { useQuizProgress } from '@/data/courses/QuizProgressContext';
import type { CourseLesson } from '@/data/courses/records';
import { useIsHandingIn } from '@/data/courses/useQuizAttempt';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { AppNavigation, AppRoutes } from '@/routes/routes';

/** The list of answers has to be empty before the first question opens. */
const START_OVER_DELAY_MS = 200;

type QuizPlace = Pick<AppRoutes['CourseLesson'], 'courseId' | 'lessonsIndex' | 'lessonsLength'> & {
  lesson: CourseLesson;
};

/** Where the member stands in the quiz of a lesson, and the ways into it. */
export function useLessonQuiz({ lesson, ...place }: QuizPlace) {
  const navigation = useNavigation<AppNavigation>();
  const { quizProgress, setQuizProgress, setQuizId } = useQuizProgress();
  const askFirst = useAskFirst();
  const { quiz } = lesson;
  const quizId = quiz?.id;

  // Makes this quiz the current one again after another one was open.
  useFocusEffect(
    useCallback(() => {
      if (quizId) setQuizId(quizId);
    }, [quizId, setQuizId]),
  );

  const questions = asList(quiz?.questions);
  // The community may have changed the questions since the answers were given.
  const openQuestions = getOpenQuestions(questions, quizProgress);
  const answeredQuestions = questions.length - openQuestions.length;
  const resumeIndex = openQuestions[0]
    ? questions.indexOf(openQuestions[0])
    : Math.max(0, questions.length - 1);

  const openQuestion = (index: number) => {
    if (!quiz) return;
    if (questions.length === 0) {
      showToast(t('course.quiz.noQuestions'));
      return;
    }
    const lessonId = lesson.id;
    navigation.navigate('CourseQuizQuestionScreen', {
      ...place,
      lessonId,
      quizId: quiz.id,
      questions,
      index,
    });
  };

  const startOver = () => {
    setQuizProgress([]);
    setTimeout(() => navigation.isFocused() && openQuestion(0), START_OVER_DELAY_MS);
  };

  return {
    answeredQuestions,
    isQuizInProgress: answeredQuestions > 0,
    isHandingIn: useIsHandingIn(quizId),
    onPressStartQuiz: () => openQuestion(resumeIndex),
    onPressStartOver: () =>
      askFirst(
        { title: t('course.quiz.startOverQuestion'), action: t('course.quiz.startOver') },
        startOver,
      ),
  };
}
