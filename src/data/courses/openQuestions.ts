import type { QuizQuestion, QuizResponse } from './records';

/** The questions that have no answer yet, in the order of the quiz. */
export const getOpenQuestions = (questions: QuizQuestion[], answers: QuizResponse[]) =>
  questions.filter(({ id }) => !answers.some(({ question_id }) => question_id === id));
