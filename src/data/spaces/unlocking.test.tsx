import { act, renderHook, waitFor } from '@testing-library/react-native';

import { useCommunityContext } from '@/data/session/CommunityContext';
import { useUserSession } from '@/data/session/UserSessionContext';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useUnlockSpace } from './unlocking';

const onUnlockSuccess = jest.fn();

/** Where something is for sale, the member and the community are known. */
async function openSpace() {
  const { result } = renderHook(
    () => ({
      ...useUnlockSpace({ onUnlockSuccess }),
      isReady: Boolean(useUserSession().meData && useCommunityContext().currentCommunity),
    }),
    { wrapper: InApp },
  );
  await waitFor(() => expect(result.current.isReady).toBe(true));
  return result;
}

const waitForSuccess = () => waitFor(() => expect(onUnlockSuccess).toHaveBeenCalledTimes(1));

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  onUnlockSuccess.mockClear();
});

const path = '/checkout/confirmations/';

test('a purchase is confirmed once, also when the platform hears of it later than the app', async () => {
  const { fail, takeRequests } = await signInToPlatform();
  const space = await openSpace();
  const countConfirmations = async () =>
    (await takeRequests()).filter((request) => request.path.endsWith(`${path}GPA.1`)).length;
  expect(await countConfirmations()).toBe(0);

  await fail({ path, times: 1, status: 200, body: { access_unlocked: false } });
  act(() => space.current.unlockSpaceContent('GPA.1'));
  await waitForSuccess();
  act(() => space.current.unlockSpaceContent('GPA.1'));
  expect(await countConfirmations()).toBe(2);
});

test('a confirmation that fails is asked for again', async () => {
  const { fail } = await signInToPlatform();
  const space = await openSpace();
  await fail({ path, times: 1, status: 500 });
  act(() => space.current.unlockSpaceContent('GPA.2'));
  await waitForSuccess();
});
