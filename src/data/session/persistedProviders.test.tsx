/*
 * Checks the state that outlives a restart in AsyncStorage: first `usePersistentState` itself,
 * then the providers for points, quiz answers, blocked members and review requests. The tests
 * compare what a hook returns with the text stored under its key. The store is emptied before each
 * test, so that no value leaks into the next.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { usePersistentState } from '@/api/usePersistentState';
import { QuizProgressProvider, useQuizProgress } from '@/data/courses/QuizProgressContext';
import { BlockedUsersProvider, useBlockedUsersContext } from '@/data/members/BlockedUsersContext';
import {
  useEngagementPoints,
  UserEngagementProvider,
  useUserEngagementScoreContext,
} from '@/data/members/UserEngagementContext';

beforeEach(() => AsyncStorage.clear());

test('true values are written and restored, false ones are held in memory only', async () => {
  await AsyncStorage.setItem('n', '5');
  const { result } = renderHook(() => usePersistentState<number | null>('n', null));
  // The store is read asynchronously, so the first render has the default and the 5 comes later.
  expect(result.current[0]).toBeNull();
  await waitFor(() => expect(result.current[0]).toBe(5));
  act(() => result.current[1](0));
  expect(result.current[0]).toBe(0);
  // The 0 isn't written, so the next start would bring back the 5.
  expect(await AsyncStorage.getItem('n')).toBe('5');
});

test('a value set while the store is still reading stays', async () => {
  await AsyncStorage.setItem('text', '"stored"');
  const { result } = renderHook(() => usePersistentState('text', ''));
  // Set before the read has finished; the stored text that arrives afterwards must not replace it.
  await act(async () => result.current[1]('typed'));
  expect(result.current[0]).toBe('typed');
  expect(await AsyncStorage.getItem('text')).toBe('"typed"');
});

test('points that come in together all count', async () => {
  const { result } = renderHook(useEngagementPoints, { wrapper: UserEngagementProvider });
  const addPoints = result.current;
  // Both calls come without a render in between. Adding to the rendered value would make the
  // second start from 0 again and store 10, not 15.
  await act(async () => [5, 10].forEach(addPoints));
  expect(await AsyncStorage.getItem('user-engagement')).toBe('15');
});

test('the answers of one quiz never reach another', async () => {
  const answers = [{ question_id: 1, selected_options: [2] }];
  await AsyncStorage.setItem('quiz-9-progress', JSON.stringify(answers));
  const { result } = renderHook(useQuizProgress, { wrapper: QuizProgressProvider });
  // Until a quiz is chosen its id is null, which gives this key. An empty list is a true value and
  // so is written.
  await waitFor(async () => expect(await AsyncStorage.getItem('quiz-null-progress')).toBe('[]'));
  act(() => result.current.setQuizId(9));
  await waitFor(() => expect(result.current.quizProgress).toEqual(answers));
  act(() => result.current.setQuizId(10));
  // Checked without waiting: the answers to quiz 9 must be gone at once, not only when the store
  // has been read for quiz 10.
  expect(result.current.quizProgress).toEqual([]);
  await waitFor(async () => expect(await AsyncStorage.getItem('quiz-10-progress')).toBe('[]'));
  // Going back shows that the empty list of quiz 10 was not written over the answers to quiz 9.
  act(() => result.current.setQuizId(9));
  await waitFor(() => expect(result.current.quizProgress).toEqual(answers));
});

test('blocked members: the tests say what to keep; an emptied list is written', async () => {
  const { result } = renderHook(useBlockedUsersContext, { wrapper: BlockedUsersProvider });
  await act(async () =>
    result.current.addUserToBlockedList({ communityMemberId: 4, name: 'Ed', avatarUrl: '' }),
  );
  const { isUserBlocked, isPostFromBlockedUser, isCommentFromBlockedUser } = result.current;
  // Ids are compared with their type, so the text '4' doesn't match the number 4.
  expect([isUserBlocked(4), isUserBlocked('4' as never)]).toEqual([true, false]);
  const posts = [
    { author: { community_member_id: 4 } },
    { author: { community_member_id: 5 } },
    {},
  ];
  // True means that the post stays: only the one by member 4 goes, and a post without an author is
  // kept.
  expect(posts.map(isPostFromBlockedUser)).toEqual([false, true, true]);
  expect(isCommentFromBlockedUser({ community_member_id: 4 })).toBe(false);
  await act(async () => result.current.removeUserFromBlockedList(4));
  // Were the empty list not written, the member would be blocked again after a restart.
  expect(await AsyncStorage.getItem('blocked-users')).toBe('[]');
});

test('a review may be asked for again after 24 hours', async () => {
  const HOUR = 3_600_000;
  const { result, rerender } = renderHook(useUserEngagementScoreContext, {
    wrapper: UserEngagementProvider,
  });
  expect(result.current.shouldRequestReview).toBe(true);
  const now = Date.now();
  await act(async () => result.current.setLastTimeRequestedReview(now));
  // One minute short of the 24 hours; below, exactly 24 hours are enough. Moving the clock changes
  // no state, so each step needs a rerender.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 24 * HOUR - 60_000);
  rerender({});
  expect(result.current.shouldRequestReview).toBe(false);
  clock.mockReturnValue(now + 24 * HOUR);
  rerender({});
  expect(result.current.shouldRequestReview).toBe(true);
  clock.mockRestore();
});
