import { act, renderHook, waitFor } from '@testing-library/react-native';

import apiClient from '@/api/query/apiClient';
import { getRoomParticipantsUrl } from '@/api/urls/chat';
import { type } from '@/data/writing/changes';
import { changeDraft, readDraft } from '@/data/writing/store';
import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { getList } from '@/testing/ask';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useGetChatRoomDetails } from './messageQueries';
import { isOnlyModerator } from './participants';
import { useChatRoomListWebsocket } from './queries';
import type { ChatRoom, ChatRoomParticipant } from './records';
import {
  useCreateChatRoom,
  useEditChatRoomDetails,
  useLeaveChatRoom,
  useMuteChatRoom,
} from './roomMutations';

jest.mock('@/device/alert/alert');
jest.mock('@/device/toast/showToast');

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

const start = async (roomName: string) => {
  const platform = await signInToPlatform();
  const rooms = renderHook(() => useChatRoomListWebsocket({}), { wrapper: InApp });
  const find = (name: string) =>
    rooms.result.current.chatRoomList.find((room) => room.chat_room_name === name);
  await waitFor(() => expect(find(roomName)).toBeDefined());
  return { ...platform, find, room: find(roomName)! };
};

test('a room is muted, renamed and left only when the server agrees', async () => {
  const { fail, control, find, room } = await start('Back office');
  const ids = { chatRoomUuid: room.uuid, chatParticipantId: room.current_participant!.id };
  const { result } = renderHook(
    () => ({
      details: useGetChatRoomDetails(ids).data,
      mute: useMuteChatRoom(ids),
      edit: useEditChatRoomDetails(ids),
      leave: useLeaveChatRoom(),
    }),
    { wrapper: InApp },
  );
  const isMuted = () => result.current.details?.current_participant?.muted;
  await waitFor(() => expect(isMuted()).toBe(false));
  const texts = { name: 'Front office', description: 'Keys' };
  const tryAll = async () => {
    const { mute, edit, leave } = result.current;
    await act(() => edit.editChatRoomDetails(texts).catch(() => {}));
    await act(() => mute.muteChatRoom({ body: { muted: true } }).catch(() => {}));
    return () => act(() => leave.leaveChatRoom(ids).catch(() => {}));
  };

  await fail({ method: 'PATCH', path: room.uuid, status: 422, body: { message: 'Not now' } });
  await fail({ method: 'DELETE', path: room.uuid, status: 503 });
  await (
    await tryAll()
  )();
  expect(result.current.details).toMatchObject({ chat_room_name: 'Back office' });
  expect(isMuted()).toBe(false);
  expect(find('Back office')).toBeDefined();
  expect(jest.mocked(showToast).mock.calls).toEqual([['Not now']]);
  expect(jest.mocked(showAlert).mock.calls).toEqual([
    [t('errors.somethingWentWrong'), 'Not now'],
    [t('errors.serviceUnavailable'), expect.anything()],
  ]);

  await control('recover', {});
  const leave = await tryAll();
  await waitFor(() => expect(find('Front office')?.current_participant?.muted).toBe(true));
  expect(isMuted()).toBe(true);
  expect(result.current.details).toMatchObject({ chat_room_description: 'Keys' });

  // After a lost answer the member sees what the platform has.
  const { muteChatRoom } = result.current.mute;
  await fail({ method: 'PATCH', path: room.uuid, losesAnswer: true });
  await fail({ method: 'DELETE', path: room.uuid, losesAnswer: true, times: 1 });
  await act(() => muteChatRoom({ body: { muted: false } }).catch(() => {}));
  await waitFor(() => expect(isMuted()).toBe(false));
  await leave();
  await waitFor(() => expect(find('Front office')).toBeUndefined());
});

test('the only moderator is found among all people of a room, not only the previewed ones', async () => {
  const { fail, room } = await start('Back office');
  const own = { ...room.current_participant!, moderator: true };
  const noOther = room.other_participants_preview.map((one) => ({ ...one, moderator: false }));
  const isOnly = (more: Partial<ChatRoom> = {}) =>
    isOnlyModerator(1, {
      ...room,
      current_participant: own,
      other_participants_preview: noOther,
      ...more,
    });

  expect(await isOnly()).toBe(true);
  expect(await isOnly({ current_participant: { ...own, moderator: false } })).toBe(false);
  // Ben moderates the community, and its rooms.
  expect(await isOnly({ other_participants_preview: [] })).toBe(false);
  await fail({ path: 'chat_room_participants', status: 503 });
  await expect(isOnly({ other_participants_preview: [] })).rejects.toThrow();
});

test('after a lost answer a group opens only for the people who were picked for it', async () => {
  const { fail, control } = await start('Back office');
  const { result } = renderHook(useCreateChatRoom, { wrapper: InApp });
  const create = (...ids: number[]) =>
    result.current.createChatRoom({
      chatRoom: { kind: 'group_chat', community_member_ids: ids.map((id) => 10_000 + id) },
    });
  const first = await act(() => create(2, 3, 4, 5, 6));
  await act(() => apiClient.refetchQueries('get-messages'));

  // Its preview names only people who were picked this time, too.
  await fail({ method: 'POST', path: '/messages', status: 500 });
  await act(() => expect(create(2, 3, 4, 5, 7)).rejects.toThrow());
  await control('recover', {});
  await fail({ method: 'POST', path: '/messages', losesAnswer: true });
  const second = await act(() => create(2, 3, 4, 5, 7));
  expect(second.id).toBeGreaterThan(first.id);
});

test('a new group is in the list once something is written there, though not sent yet', async () => {
  const { find } = await start('Back office');
  const { result } = renderHook(useCreateChatRoom, { wrapper: InApp });
  const chatRoom = { kind: 'group_chat' as const, community_member_ids: [10_002, 10_006] };
  const room = await act(() => result.current.createChatRoom({ chatRoom }));
  await act(() => apiClient.refetchQueries('get-messages'));
  expect(find(room.chat_room_name)).toBeUndefined();
  await act(() => readDraft(room.uuid));
  act(() => changeDraft(room.uuid, type('Shall we')));
  expect(find(room.chat_room_name)).toMatchObject({ uuid: room.uuid });
});

test('after a lost answer a direct chat opens with the one member, not in a group that has shrunk', async () => {
  const { fail, control } = await start('Back office');
  const { result } = renderHook(() => ({ ...useCreateChatRoom(), ...useLeaveChatRoom() }), {
    wrapper: InApp,
  });
  const create = (kind: 'direct' | 'group_chat', ...community_member_ids: number[]) =>
    act(() => result.current.createChatRoom({ chatRoom: { kind, community_member_ids } }));
  const direct = await create('direct', 10_002);
  const group = await create('group_chat', 10_002, 10_004);
  const people = await getList<ChatRoomParticipant>(
    getRoomParticipantsUrl({ communityId: 1, chatRoomUuid: group.uuid, pageParam: 1 }),
  );
  const { id = 0 } = people.find(({ community_member_id }) => community_member_id === 10_004)!;
  await act(() =>
    result.current.leaveChatRoom({ chatRoomUuid: group.uuid, chatParticipantId: Number(id) }),
  );

  await fail({ method: 'POST', path: '/messages', losesAnswer: true, times: 1 });
  expect((await create('direct', 10_002)).uuid).toBe(direct.uuid);
  await control('recover', {});
});

test('a room that is gone is told from one that can’t be had', async () => {
  const { fail, control } = await signInToPlatform();
  const { result } = renderHook(() => useGetChatRoomDetails({ chatRoomUuid: 'gone' }), {
    wrapper: InApp,
  });
  await waitFor(() => expect(result.current.isRefused).toBe(true));
  await fail({ path: '/messages/gone', status: 503 });
  await act(() => result.current.refetch());
  expect(result.current.isRefused).toBe(false);
  await control('recover', {});
});
