import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/query/queryClient';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useUnlockSpace } from './unlocking';

afterEach(() => queryClient.clear());

test('a purchase is confirmed once, also when the platform hears of it later than the app', async () => {
  const { fail, takeRequests } = await signInToPlatform();
  const onUnlockSuccess = jest.fn();
  const { result, unmount } = renderHook(
    () => ({
      ...useUnlockSpace({ onUnlockSuccess }),
      communityId: useCommunityContext().currentCommunity?.id,
    }),
    { wrapper: InApp },
  );
  await waitFor(() => expect(result.current.communityId).toBeDefined(), { timeout: 4000 });
  const countConfirmations = async () =>
    (await takeRequests()).filter(({ path }) => path.endsWith('/checkout/confirmations/GPA.1'))
      .length;
  expect(await countConfirmations()).toBe(0);

  const path = '/checkout/confirmations/';
  await fail({ path, times: 1, status: 200, body: { access_unlocked: false } });
  act(() => result.current.unlockSpaceContent('GPA.1'));
  await waitFor(() => expect(onUnlockSuccess).toHaveBeenCalledTimes(1), { timeout: 4000 });
  act(() => result.current.unlockSpaceContent('GPA.1'));
  expect(await countConfirmations()).toBe(2);
  unmount();
});

test('a confirmation that fails is asked for again', async () => {
  const { fail } = await signInToPlatform();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  const onUnlockSuccess = jest.fn();
  const { result, unmount } = renderHook(() => useUnlockSpace({ onUnlockSuccess }), {
    wrapper: InApp,
  });
  await fail({ path: '/checkout/confirmations/', times: 1, status: 500 });
  act(() => result.current.unlockSpaceContent('GPA.2'));
  await waitFor(() => expect(onUnlockSuccess).toHaveBeenCalledTimes(1), { timeout: 4000 });
  unmount();
});
