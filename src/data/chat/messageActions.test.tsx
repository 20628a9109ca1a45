import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import { flattenPages } from '@/api/query/paging';
import { getEditChatRoomMessageUrl } from '@/api/urls/chat';
import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useDeleteChatRoomMessage } from './deletion';
import { useGetChatRoomDetails, useGetChatRoomMessages } from './messageQueries';
import { usePinMessage } from './pins';
import { useChatRoomListApi } from './queries';
import { changeReaction, useChatReactionsApi } from './reactions';

jest.mock('@/device/toast/showToast');
jest.mock('@/device/alert/alert');
jest.mock('@/config/crashReporting/crashReporting');

beforeEach(() => {
  jest.clearAllMocks();
  // Answers come while nothing is being acted.
  jest.spyOn(console, 'error').mockImplementation();
});

const ANA = 10_001;

/** Ana in the room "Roof repair crew", beginning at its newest messages and at the oldest one. */
async function openRoom() {
  const platform = await signInToPlatform();
  const { result, unmount } = renderHook(
    () => {
      const { chatRoomList } = useChatRoomListApi({});
      const room = chatRoomList.find(({ chat_room_name }) => chat_room_name === 'Roof repair crew');
      const chatRoomUuid = room?.uuid ?? '';
      const newest = flattenPages(useGetChatRoomMessages({ chatRoomUuid }).data);
      const [oldest] = newest;
      return {
        chatRoomUuid,
        messages: newest,
        aroundOldest: flattenPages(
          useGetChatRoomMessages({
            chatRoomUuid,
            messageId: oldest?.id,
            isEnabled: Boolean(oldest),
          }).data,
        ),
        details: useGetChatRoomDetails({ chatRoomUuid }).data,
        reactions: useChatReactionsApi({ chatRoomUuid }),
        pins: usePinMessage(),
        deletion: useDeleteChatRoomMessage({ chatRoomUuid, messageId: oldest?.id ?? 0 }),
      };
    },
    { wrapper: InApp },
  );
  await waitFor(() => {
    expect(result.current.aroundOldest.length).toBeGreaterThan(5);
    expect(result.current.details).toBeDefined();
  });
  return { platform, result, unmount };
}

test('a reaction shows at once in every list of the room, and leaves it when refused', async () => {
  const { platform, result, unmount } = await openRoom();
  const { id, reactions } = result.current.messages[0]!;
  const react = (emoji: string) =>
    result.current.reactions.reactToMessage({ chatRoomMessageId: id, emoji });
  const seen = () =>
    [result.current.messages, result.current.aroundOldest].map(
      (list) => list.find((message) => message.id === id)?.reactions,
    );
  const withHeart = [...reactions, { emoji: 'heart', count: 1, community_member_ids: [ANA] }];

  /** Gives the answer as a function: a returned promise would be waited for. */
  const tap = async (emoji: string) => {
    let answer = Promise.resolve<unknown>(undefined);
    await act(async () => {
      answer = react(emoji);
      answer.catch(() => {});
    });
    return () => answer;
  };

  const giveAnswer = platform.hold('POST', '/reactions');
  let getAnswer = await tap('heart');
  expect(seen()).toEqual([withHeart, withHeart]);
  giveAnswer();
  await act(getAnswer);
  expect(seen()).toEqual([withHeart, withHeart]);

  // Refused: what the member had already stays, what came with the tap goes.
  await platform.fail({ path: '/reactions', status: 422, body: {} });
  await act(() => expect(react('heart')).rejects.toThrow());
  getAnswer = await tap('joy');
  expect(seen()[0]).toHaveLength(withHeart.length + 1);
  await act(() => expect(getAnswer()).rejects.toThrow());
  await waitFor(() => expect(seen()).toEqual([withHeart, withHeart]));
  expect(showToast).toHaveBeenLastCalledWith('Unable to react to message.');
  unmount();
});

test('what others edit shows within a minute', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const { result, unmount } = await openRoom();
  const { chatRoomUuid, messages } = result.current;
  const { id } = messages.find(({ sender }) => sender.community_member_id === ANA)!;
  const content = [{ type: 'paragraph', content: [{ type: 'text', text: 'It is cancelled' }] }];
  const body = JSON.stringify({ rich_text_body: { body: { type: 'doc', content } } });
  const url = getEditChatRoomMessageUrl({ communityId: 1, chatRoomUuid, messageId: id });
  await fetchRequest(url, { method: 'PATCH', body }, true);

  const read = () => result.current.messages.find((message) => message.id === id)?.body;
  expect(read()).not.toBe('It is cancelled');
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(read()).toBe('It is cancelled');
  unmount();
  jest.useRealTimers();
});

test('a deleted message leaves all lists, one that the server keeps stays', async () => {
  const { platform, result, unmount } = await openRoom();
  const { id } = result.current.messages[0]!;
  const isSeen = () =>
    [result.current.messages, result.current.aroundOldest].map((list) =>
      list.some((message) => message.id === id),
    );

  await platform.fail({ method: 'DELETE', path: '/messages', status: 503, times: 1 });
  const { deleteChatMessage } = result.current.deletion;
  await act(() => expect(deleteChatMessage()).rejects.toThrow());
  expect(isSeen()).toEqual([true, true]);
  expect(showAlert).toHaveBeenCalledTimes(1);

  // It is gone, but nobody here knows. The next try finds nothing to delete.
  await platform.fail({ method: 'DELETE', path: '/messages', losesAnswer: true, times: 1 });
  await act(() => expect(deleteChatMessage()).rejects.toThrow());
  await act(() => deleteChatMessage());
  await waitFor(() => expect(isSeen()).toEqual([false, false]));
  await waitFor(() => expect(result.current.details?.pinned_message).toBeNull());
  unmount();
});

test('the pinned message changes with the answer of the server', async () => {
  const { platform, result, unmount } = await openRoom();
  const { chatRoomUuid, messages } = result.current;
  const chatMessage = messages[3]!;
  const pinnedId = () => result.current.details?.pinned_message?.id;

  await platform.fail({
    path: '/pin_message',
    status: 403,
    body: { message: 'Not you.' },
    times: 1,
  });
  const pin = () => result.current.pins.pinMessage({ chatRoomUuid, chatMessage });
  await act(() => expect(pin()).rejects.toThrow());
  expect(pinnedId()).toBe(messages[0]!.id);
  expect(showToast).toHaveBeenCalledWith('Not you.');

  await act(pin);
  expect(pinnedId()).toBe(chatMessage.id);
  await act(() => result.current.pins.unpinMessage({ chatRoomUuid }));
  expect(pinnedId()).toBeUndefined();
  unmount();
});

test('a member counts once for each emoji', () => {
  const hearts = [{ emoji: 'heart', count: 2, community_member_ids: [1, 2] }];
  expect(changeReaction(hearts, 'heart', 1, true)).toBe(hearts);
  expect(changeReaction(hearts, 'joy', 1, false)).toBe(hearts);
  expect(changeReaction(hearts, 'heart', 3, true)).toEqual([
    { emoji: 'heart', count: 3, community_member_ids: [1, 2, 3] },
  ]);
  const nobody = changeReaction(changeReaction(hearts, 'heart', 1, false), 'heart', 2, false);
  expect(nobody).toEqual([{ emoji: 'heart', count: 0, community_member_ids: [] }]);
});
