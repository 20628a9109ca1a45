import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';

import { alertUnsent, sayRefusal } from '@/api/sayRefusal';
import { UnansweredError } from '@/api/UnansweredError';
import { useHaptics } from '@/components/sheets/useHaptics';
import { getOpenQuestions, getValidAnswers } from '@/data/courses/openQuestions';
import { useQuizProgress } from '@/data/courses/QuizProgressContext';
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
  // Makes this quiz the current one again after another one was opened above it.
  useFocusEffect(useCallback(() => setQuizId(quizId), [quizId, setQuizId]));

  if (!question) return null;

  /** All others would be refused. */
  const answers = getValidAnswers(questions, quizProgress);
  /** All answers with this one at their end. */
  const withAnswer = (selected_options: number[]): QuizResponse[] => [
    ...answers.filter(({ question_id }) => question_id !== question.id),
    { question_id: question.id, selected_options },
  ];

  const submit = async (selectedOptions: number[]) => {
    haptics.rigid();
    try {
      await submitQuizAttempt({ responses: withAnswer(selectedOptions) });
    } catch (error) {
      if (error instanceof UnansweredError) alertUnsent(error);
      else sayRefusal(error as Error);
      return;
    }
    // Removes only the answers that were handed in: on a slow line the member may have started
    // again.
    setQuizProgress((held) => held.filter((answer) => !quizProgress.includes(answer)));
    // The member may have left this screen meanwhile.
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
      quizProgress={answers}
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
