import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';

import { useQuizProgress } from '@/data/courses/QuizProgressContext';
import type { QuizQuestion } from '@/data/courses/records';
import { useIsHandingIn } from '@/data/courses/useQuizAttempt';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import { InApp, signInToPlatform } from '@/testing/platform';

import { CourseQuizQuestionScreen } from './CourseQuizQuestionScreen';

jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/device/alert/alert');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('@/components/progress/ProgressBar', () => ({ ProgressBar: () => null }));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));

const questions = [1, 2, 3].map((id): QuizQuestion => ({
  id,
  statement: `Question ${id}`,
  question_type: 'single_choice',
  options: [{ id: id * 10, value: `Answer ${id}` }],
}));
const asResponse = (id: number) => ({ question_id: id, selected_options: [id * 10] });

async function openQuiz() {
  const platform = await signInToPlatform();
  const navigation = { setOptions: jest.fn(), isFocused: () => false };
  const params = { quizId: 1, questions, index: 0, courseId: 1, lessonId: 1 };
  const useQuiz = () => ({ ...useQuizProgress(), isHandingIn: useIsHandingIn(1) });
  const { result } = renderHook(useQuiz, {
    wrapper: ({ children }) => (
      <InApp>
        {children}
        <CourseQuizQuestionScreen navigation={navigation as never} route={{ params } as never} />
      </InApp>
    ),
  });
  await screen.findByText('Answer 1');
  return {
    /** As the lesson below has it, which may lead to other quizzes. */
    progress: () => result.current,
    getHandedIn: async () =>
      (await platform.takeRequests())
        .filter(({ path }) => path.endsWith('/attempts'))
        .map(({ body }) => body),
    async holdAnswer() {
      await platform.fail({ path: '/attempts', status: 200, body: { id: 5 } });
      return platform.hold('POST', '/attempts');
    },
    loseAnswer: () => platform.fail({ path: '/attempts', losesAnswer: true }),
  };
}

async function answer(id: number) {
  fireEvent.press(await screen.findByText(`Answer ${id}`));
  await act(async () => fireEvent.press(screen.getByLabelText('Submit')));
}

test('what is answered while a hand-in is on its way stays, in this quiz and in others', async () => {
  const quiz = await openQuiz();
  const giveAnswer = await quiz.holdAnswer();
  for (const id of [1, 2, 3]) await answer(id);
  expect(quiz.progress().isHandingIn).toBe(true);

  act(() => quiz.progress().setQuizProgress([]));
  act(() => quiz.progress().setQuizProgress([asResponse(1)]));
  act(() => quiz.progress().setQuizId(2));
  act(() => quiz.progress().setQuizProgress([asResponse(7)]));
  giveAnswer();
  await waitFor(() => expect(quiz.progress().isHandingIn).toBe(false));
  expect(await quiz.getHandedIn()).toEqual([{ responses: [1, 2, 3].map(asResponse) }]);
  expect(quiz.progress().quizProgress).toEqual([asResponse(7)]);
  act(() => quiz.progress().setQuizId(1));
  await waitFor(() => expect(quiz.progress().quizProgress).toEqual([asResponse(1)]));
});

test('nothing stays of a hand-in, nor of questions and options that are gone', async () => {
  const quiz = await openQuiz();
  const giveAnswer = await quiz.holdAnswer();
  const ofGoneQuestion = asResponse(9);
  const ofGoneOption = { question_id: 1, selected_options: [11] };
  act(() => quiz.progress().setQuizProgress([ofGoneQuestion, ofGoneOption]));
  for (const id of [1, 2, 3]) await answer(id);
  giveAnswer();
  await waitFor(() => expect(quiz.progress().quizProgress).toEqual([]));
  expect(await quiz.getHandedIn()).toEqual([{ responses: [1, 2, 3].map(asResponse) }]);
});

test('answers that may have arrived stay, and the member is told', async () => {
  const quiz = await openQuiz();
  await quiz.loseAnswer();
  for (const id of [1, 2, 3]) await answer(id);
  const notice = [t('errors.unanswered'), t('errors.isKept')];
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith(...notice));
  expect(quiz.progress().quizProgress).toMatchObject([1, 2].map(asResponse));
});

test('the last answer leads to the questions that are still open', async () => {
  const quiz = await openQuiz();
  for (const id of [1, 2]) await answer(id);
  await screen.findByText('Answer 3');
  act(() => quiz.progress().setQuizProgress([asResponse(2)]));
  await answer(3);
  await answer(1);
  expect(await quiz.getHandedIn()).toEqual([]);
});
