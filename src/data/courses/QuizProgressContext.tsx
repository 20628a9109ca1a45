import { createContext, useContext, useState, type ReactNode } from 'react';

import { type SetValue, usePersistentState } from '@/api/usePersistentState';

import type { QuizResponse } from './records';

type QuizProgressContextValue = {
  quizProgress: QuizResponse[];
  /** Changes the answers of the quiz that was the current one when the setter was drawn. */
  setQuizProgress: SetValue<QuizResponse[]>;
  setQuizId: (quizId: number | string | null) => void;
};

const QuizProgressContext = createContext({} as QuizProgressContextValue);

export const useQuizProgress = () => useContext(QuizProgressContext);

/** The answers given so far in the current quiz, one entry a question. */
export function QuizProgressProvider({ children }: { children: ReactNode }) {
  const [quizId, setQuizId] = useState<number | string | null>(null);
  const [answers, setQuizProgress] = usePersistentState<QuizResponse[]>(
    `quiz-${quizId}-progress`,
    [],
  );
  return (
    <QuizProgressContext value={{ quizProgress: answers || [], setQuizProgress, setQuizId }}>
      {children}
    </QuizProgressContext>
  );
}
