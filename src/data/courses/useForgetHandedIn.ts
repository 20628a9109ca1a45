import { useEffect } from 'react';

import { useQuizProgress } from './QuizProgressContext';
import type { QuizAttempt } from './records';
import { hasAnswers } from './useQuizAttempt';

/** Clears stored answers that have reached the platform although the app ended before it knew. */
export function useForgetHandedIn(attempt: QuizAttempt | undefined) {
  const { quizProgress, setQuizProgress } = useQuizProgress();
  const attemptedAt = Date.parse(attempt?.created_at ?? '');
  const hasArrived =
    attempt !== undefined &&
    quizProgress.length > 0 &&
    quizProgress.every(({ sentAt = Infinity }) => sentAt <= attemptedAt) &&
    hasAnswers(attempt, quizProgress);

  useEffect(() => {
    if (hasArrived) setQuizProgress([]);
  });
}
