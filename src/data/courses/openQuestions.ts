import { asList } from '@/api/query/asList';

import type { QuizQuestion, QuizResponse } from './records';

/** The community may have changed the questions and their options since the answers were given. */
export const getValidAnswers = <T extends QuizResponse>(questions: QuizQuestion[], answers: T[]) =>
  answers.filter(({ question_id, selected_options }) => {
    const question = questions.find(({ id }) => id === question_id);
    const optionIds = asList(question?.options).map(({ id }) => Number(id));
    return question && selected_options.every((id) => optionIds.includes(id));
  });

/** The questions that have no answer yet, in the order of the quiz. */
export function getOpenQuestions(questions: QuizQuestion[], answers: QuizResponse[]) {
  const answered = getValidAnswers(questions, answers).map(({ question_id }) => question_id);
  return questions.filter(({ id }) => !answered.includes(id));
}
