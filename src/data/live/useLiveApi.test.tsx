import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/query/queryClient';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import { InApp, signInToPlatform } from '@/testing/platform';

import type { NewLiveRoom } from './records';
import { useLiveApi } from './useLiveApi';

jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/device/alert/alert');

afterEach(() => queryClient.clear());

test('a live that the platform has named is started again only by a member who says so', async () => {
  const platform = await signInToPlatform();
  const { result, unmount } = renderHook(
    () => ({ ...useLiveApi(), communityId: useCommunityId() }),
    { wrapper: InApp },
  );
  await waitFor(() => expect(result.current.communityId).toBeGreaterThan(0));
  const start = () => result.current.createLive({ name: '' } as NewLiveRoom);

  for (const [choice, started] of [
    ['createLive.open', 1],
    ['createLive.startAnother', 2],
  ] as const) {
    await platform.fail({ method: 'POST', path: '/rooms', losesAnswer: true, times: 1 });
    await act(() => expect(start()).rejects.toThrow());
    jest.mocked(showAlert).mockImplementation((_title, name, buttons) => {
      expect(name).toBe('Live with Ana Duarte');
      buttons?.find(({ text }) => text === t(choice))?.onPress?.();
    });
    expect((await act(start)).id).toBeGreaterThan(0);
    jest.mocked(showAlert).mockReset();
    const requests = await platform.takeRequests();
    expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(started);
  }
  unmount();
});
