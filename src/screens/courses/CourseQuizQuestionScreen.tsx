import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';

import { sayRefusal } from '@/api/sayRefusal';
import { useHaptics } from '@/components/sheets/useHaptics';
import { getOpenQuestions } from '@/data/courses/openQuestions';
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
  // Another quiz may have been opened over this one, which is the current one again now.
  useFocusEffect(useCallback(() => setQuizId(quizId), [quizId, setQuizId]));

  if (!question) return null;

  const isOtherAnswer = ({ question_id }: QuizResponse) =>
    question_id !== question.id && questions.some(({ id }) => id === question_id);

  /** All answers with this one at their end. Those to questions that are gone would be refused. */
  const withAnswer = (selected_options: number[]): QuizResponse[] => [
    ...quizProgress.filter(isOtherAnswer),
    { question_id: question.id, selected_options },
  ];

  const submit = async (selectedOptions: number[]) => {
    haptics.rigid();
    const responses = withAnswer(selectedOptions);
    try {
      await submitQuizAttempt({ responses });
    } catch (error) {
      sayRefusal(error as Error);
      return;
    }
    // Forgets only the answers that were handed in: on a slow line the member may have begun anew.
    setQuizProgress((answers) => answers.filter((answer) => !responses.includes(answer)));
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
        const answers = withAnswer(selectedOptions);
        setQuizProgress(answers);
        const isLast = questionIndex === questions.length - 1;
        const [firstOpen = question] = getOpenQuestions(questions, answers);
        setShownIndex(isLast ? questions.indexOf(firstOpen) : questionIndex + 1);
      }}
      onPressPrevious={() => setShownIndex(shownIndex - 1)}
      onPressSubmit={(selectedOptions) => void submit(selectedOptions)}
    />
  );
}
