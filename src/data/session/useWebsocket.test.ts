import { act, renderHook } from '@testing-library/react-native';

import { listen } from '@/api/live/listen';

import { useCommunityMemberContext } from './CommunityMemberContext';
import { useWebsocket } from './useWebsocket';

const mockStop = jest.fn();
jest.mock('@/api/live/listen', () => ({ listen: jest.fn(() => mockStop) }));
jest.mock('./CommunityMemberContext', () => ({ useCommunityMemberContext: jest.fn() }));

const signIn = (member: object | null) =>
  jest.mocked(useCommunityMemberContext).mockReturnValue({
    currentCommunityMember: member && { ...member },
  } as never);
const subscriptions = () => jest.mocked(listen).mock.calls.map(([identifier]) => identifier);

test('one subscription serves every drawing, and the latest handler hears the events', () => {
  const heard: string[] = [];
  signIn(null);
  const { result, rerender, unmount } = renderHook(
    ({ name }: { name: string }) =>
      useWebsocket({
        channel: 'NotificationChannel',
        onMessageReceived: ({ event }) => heard.push(`${name} ${event}`),
      }),
    { initialProps: { name: 'first' } },
  );
  expect([subscriptions(), result.current.ws]).toEqual([[], null]);

  signIn({ id: 42, name: 'Ana' });
  rerender({ name: 'second' });
  signIn({ id: 42, name: 'Ana Maria' });
  rerender({ name: 'third' });
  act(() => jest.mocked(listen).mock.calls[0]?.[1].onMessage({ event: 'newNotification' }));
  expect(heard).toEqual(['third newNotification']);
  expect(mockStop).not.toHaveBeenCalled();

  signIn({ id: 43, name: 'Ana' });
  rerender({ name: 'fourth' });
  expect(subscriptions()).toEqual([
    '{"channel":"NotificationChannel","community_member_id": 42}',
    '{"channel":"NotificationChannel","community_member_id": 43}',
  ]);
  unmount();
  expect(mockStop).toHaveBeenCalledTimes(2);
});
