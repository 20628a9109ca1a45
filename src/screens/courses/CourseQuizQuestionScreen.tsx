import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';

import { getPlatformTime } from '@/api/platformClock';
import { sayRefusal } from '@/api/sayRefusal';
import { useHaptics } from '@/components/sheets/useHaptics';
import { getOpenQuestions } from '@/data/courses/openQuestions';
import { type QuizAnswer, useQuizProgress } from '@/data/courses/QuizProgressContext';
import type { QuizResponse } from '@/data/courses/records';
import { useQuizAttempt } from '@/data/courses/useQuizAttempt';
import type { ScreenProps } from '@/routes/routes';

import { CourseQuizQuestionTemplate } from './quiz/CourseQuizQuestionTemplate';

/** Leads through a quiz, one question at a time, and hands the answers in at its end. */
export function CourseQuizQuestionScreen({
  navigation,
  route,
}: ScreenProps<'CourseQuizQuestionScreen'>) {
  const { quizId, questions, index, courseId, lessonId, lessonsIndex, lessonsLength } =
    route.params;
  const haptics = useHaptics();
  const { quizProgress, setQuizProgress, setQuizId } = useQuizProgress();
  const { submitQuizAttempt, isLoadingSubmitQuizAttempt } = useQuizAttempt({
    attemptId: 0,
    quizId: Number(quizId),
    courseId,
    lessonId,
    getAttemptEnabled: false,
  });
  const [shownIndex, setShownIndex] = useState(index);
  const question = questions[shownIndex];

  useLayoutEffect(() => {
    navigation.setOptions({ title: `Question ${shownIndex + 1}` });
  }, [navigation, shownIndex]);
  // Another quiz may have been opened over this one, which is the current one again now.
  useFocusEffect(useCallback(() => setQuizId(quizId), [quizId, setQuizId]));

  if (!question) return null;

  /** Answers to questions that are gone would be refused. */
  const answers = quizProgress.filter(({ question_id }) =>
    questions.some(({ id }) => id === question_id),
  );
  /** All answers with this one at their end. */
  const withAnswer = (selected_options: number[]): QuizResponse[] => [
    ...answers
      .filter(({ question_id }) => question_id !== question.id)
      .map(({ sentAt: _sentAt, ...answer }) => answer),
    { question_id: question.id, selected_options },
  ];

  const submit = async (selectedOptions: number[]) => {
    haptics.rigid();
    // Should the app end before it hears of them, the lesson can tell whether they have arrived.
    const handedIn = answers.map((answer): QuizAnswer => ({
      ...answer,
      sentAt: getPlatformTime(),
    }));
    setQuizProgress(handedIn);
    try {
      await submitQuizAttempt({ responses: withAnswer(selectedOptions) });
    } catch (error) {
      sayRefusal(error as Error);
      return;
    }
    // Forgets only the answers that were handed in: on a slow line the member may have begun anew.
    setQuizProgress((held) => held.filter((answer) => !handedIn.includes(answer)));
    // Whoever has left meanwhile stays where they are.
    if (!navigation.isFocused()) return;
    navigation.popTo('CourseLesson', {
      courseId,
      lessonId,
      lessonsIndex,
      lessonsLength,
      shouldDefaultToComments: false,
      shouldShowQuizResults: true,
    });
  };

  return (
    <CourseQuizQuestionTemplate
      questions={questions}
      questionIndex={shownIndex}
      quizProgress={quizProgress}
      isLoadingSubmitQuizAttempt={isLoadingSubmitQuizAttempt}
      onPressNext={(questionIndex, selectedOptions) => {
        const newAnswers = withAnswer(selectedOptions);
        setQuizProgress(newAnswers);
        const isLast = questionIndex === questions.length - 1;
        const [firstOpen = question] = getOpenQuestions(questions, newAnswers);
        setShownIndex(isLast ? questions.indexOf(firstOpen) : questionIndex + 1);
      }}
      onPressPrevious={() => setShownIndex(shownIndex - 1)}
      onPressSubmit={(selectedOptions) => void submit(selectedOptions)}
    />
  );
}
