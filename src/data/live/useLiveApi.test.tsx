import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { getCreateLiveUrl } from '@/api/urls/events';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { InApp, signInToPlatform } from '@/testing/platform';

import type { NewLiveRoom } from './records';
import { type LiveRoom, useLiveApi } from './useLiveApi';

jest.mock('@/device/alert/alert');

afterEach(() => queryClient.clear());

test('a live without a title is opened once, and never taken for that of another member', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const platform = await signInToPlatform();
  const { result, unmount } = renderHook(
    () => ({ ...useLiveApi(), member: useCommunityMemberContext().currentCommunityMember }),
    { wrapper: InApp },
  );
  await waitFor(() => expect(result.current.member).toBeTruthy());
  const create = () => result.current.createLive({ name: '' } as NewLiveRoom);

  await platform.fail({ method: 'POST', path: '/rooms', status: 500, times: 1 });
  await act(() => expect(create()).rejects.toThrow());
  const body = JSON.stringify({ name: 'Live with Ben Okafor' });
  const url = getCreateLiveUrl({ communityId: 1 });
  const { id } = await fetchRequest<LiveRoom>(url, { method: 'POST', body }, true);

  await platform.takeRequests();
  await platform.fail({ method: 'POST', path: '/rooms', losesAnswer: true, times: 1 });
  expect((await act(create)).id).toBeGreaterThan(id);
  const sent = (await platform.takeRequests()).filter(({ method }) => method === 'POST');
  expect(sent).toHaveLength(1);
  unmount();
});
