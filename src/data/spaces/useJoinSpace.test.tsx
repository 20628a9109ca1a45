import { act, renderHook, waitFor } from '@testing-library/react-native';

import { showToast } from '@/device/toast/showToast';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useGetSpaceApi } from './queries';
import { useJoinSpace } from './useJoinSpace';
import { useLeaveSpace } from './useLeaveSpace';

jest.mock('@/device/toast/showToast');

/** Open to all, joined by a few. */
const GLAZE_COURSE = 108;

test('a join shows at once; a refused one is taken back and said', async () => {
  const { fail, hold, control } = await signInToPlatform('ben@kovalo.example');
  const onSuccess = jest.fn();
  const { result, unmount } = renderHook(
    () => ({
      ...useGetSpaceApi(GLAZE_COURSE),
      join: useJoinSpace({ spaceId: GLAZE_COURSE, onSuccess }),
    }),
    { wrapper: InApp },
  );
  const isMember = () => result.current.space?.is_member;
  await waitFor(() => expect(isMember()).toBe(false));

  await fail({ path: '/join', status: 422 });
  const giveAnswer = hold('POST', '/join');
  let answer: Promise<unknown>;
  act(() => {
    answer = result.current.join.joinSpace().catch(({ message }) => message);
  });
  await waitFor(() => expect(isMember()).toBe(true));
  expect(result.current.join.isLoadingSearchSpaceRefetch).toBe(true);
  giveAnswer();
  await act(async () => expect(await answer).toBe(jest.mocked(showToast).mock.lastCall?.[0]));
  await waitFor(() => expect(isMember()).toBe(false));
  expect(result.current.join.isLoadingSearchSpaceRefetch).toBe(false);
  expect(onSuccess).not.toHaveBeenCalled();

  await control('recover', {});
  await act(async () => {
    expect(await result.current.join.joinSpace()).toMatchObject({ is_member: true });
  });
  await waitFor(() => expect(result.current.join.isLoadingSearchSpaceRefetch).toBe(false));
  expect(isMember()).toBe(true);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  unmount();
});

test('who has joined or left sees it, also when the answer is lost', async () => {
  const { fail } = await signInToPlatform('ben@kovalo.example');
  const { result, unmount } = renderHook(
    () => ({
      ...useGetSpaceApi(GLAZE_COURSE),
      ...useJoinSpace({ spaceId: GLAZE_COURSE }),
      ...useLeaveSpace({ spaceId: GLAZE_COURSE }),
    }),
    { wrapper: InApp },
  );
  const isMember = () => result.current.space?.is_member;
  await waitFor(() => expect(isMember()).toBe(false));
  await fail({ path: `/spaces/${GLAZE_COURSE}/`, method: 'POST', losesAnswer: true });
  await act(async () => void (await result.current.joinSpace().catch(() => {})));
  await waitFor(() => expect(isMember()).toBe(true));
  await act(async () => void (await result.current.leaveSpace().catch(() => {})));
  await waitFor(() => expect(isMember()).toBe(false));
  unmount();
});
