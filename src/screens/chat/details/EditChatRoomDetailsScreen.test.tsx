import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { getMessageDetailsUrl, getMessagesUrl } from '@/api/urls/chat';
import type { ChatRoomDetails } from '@/data/chat/messageQueries';
import type { ChatRoom } from '@/data/chat/records';
import { getRoomTexts } from '@/data/chat/roomTexts';
import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { get, getList } from '@/testing/ask';
import { InApp, signInToPlatform } from '@/testing/platform';

import { EditChatRoomDetailsScreen } from './EditChatRoomDetailsScreen';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock('@/device/alert/alert');
jest.mock('@/device/toast/showToast');

const Stack = createNativeStackNavigator();

const open = (chatRoom: ChatRoom) =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="EditChatRoomDetails"
          component={EditChatRoomDetailsScreen as ComponentType}
          initialParams={{ chatRoom }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: InApp },
  );

afterEach(() => {
  queryClient.clear();
  jest.clearAllMocks();
});

const field = (name: 'name' | 'description') => screen.getByTestId(`edit-chat-room-${name}`);
const save = () => screen.getByTestId('edit-chat-room-save');

async function findRoom(name: string) {
  const rooms = await getList<ChatRoom>(getMessagesUrl({ communityId: 1, pageParam: 1 }));
  const room = rooms.find(({ chat_room_name }) => chat_room_name === name)!;
  const url = getMessageDetailsUrl({ communityId: 1, chatRoomUuid: room.uuid });
  return {
    room,
    read: async () => getRoomTexts((await get<ChatRoomDetails>(url)).chat_room),
    /** As another admin does. */
    rewrite: (texts: object) =>
      fetchRequest(url, { method: 'PATCH', body: JSON.stringify(texts) }, true),
  };
}

test('what others have written since is neither undone nor does it take what was begun', async () => {
  const { fail } = await signInToPlatform();
  const { room, read, rewrite } = await findRoom('Roof repair crew');
  const first = open(room);
  await waitFor(() => expect(save()).toBeEnabled());
  fireEvent.changeText(field('description'), 'Stalls and prices');
  first.unmount();
  queryClient.clear();

  // Only the name has changed: nobody else has touched what the member writes.
  await rewrite({ name: 'Print fair' });
  const second = open(room);
  await waitFor(() => expect(field('name')).toHaveDisplayValue('Print fair'));
  expect(field('description')).toHaveDisplayValue('Stalls and prices');
  expect(showAlert).not.toHaveBeenCalled();
  second.unmount();
  queryClient.clear();

  await rewrite({ description: 'Old hall' });
  const third = open(room);
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(t('errors.changedMeanwhile'), 'Old hall'),
  );
  expect(field('description')).toHaveDisplayValue('Stalls and prices');
  // What the record has by now is done, and follows it.
  await rewrite({ description: 'Stalls and prices' });
  await act(() => queryClient.refetchQueries());
  await rewrite({ description: 'New hall' });
  third.unmount();
  queryClient.clear();
  const again = open(room);
  await waitFor(() => expect(field('description')).toHaveDisplayValue('New hall'));
  fireEvent.changeText(field('name'), 'Print fair 2027');
  // The platform has it, although nobody hears so.
  await fail({ method: 'PATCH', path: '/messages/', losesAnswer: true, times: 1 });
  fireEvent.press(save());
  await waitFor(async () =>
    expect(await read()).toEqual({ name: 'Print fair 2027', description: 'New hall' }),
  );
  await waitFor(() => expect(showToast).toHaveBeenCalledWith(t('editChatRoomDetails.success')));
  expect(showAlert).toHaveBeenCalledTimes(1);
  again.unmount();
});

test('who saves over what another has written meanwhile sees that first', async () => {
  await signInToPlatform();
  const { room, read, rewrite } = await findRoom('Roof repair crew');
  const form = open(room);
  await waitFor(() => expect(save()).toBeEnabled());
  fireEvent.changeText(field('description'), 'Ladders are here');
  const { name } = await read();
  await rewrite({ name, description: 'Roof is closed' });
  fireEvent.press(save());
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(t('errors.changedMeanwhile'), 'Roof is closed'),
  );
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect((await read()).description).toBe('Roof is closed');
  expect(field('description')).toHaveDisplayValue('Ladders are here');
  fireEvent.press(save());
  await waitFor(async () => expect((await read()).description).toBe('Ladders are here'));
  form.unmount();
});

test('nothing can be typed before the draft of the last run is there', async () => {
  await signInToPlatform();
  const { room } = await findRoom('Back office');
  const slowStore = jest.mocked(AsyncStorage.getItem);
  const readStore = slowStore.getMockImplementation()!;
  let answer = () => {};
  const isRead = new Promise<void>((resolve) => {
    answer = resolve;
  });
  slowStore.mockImplementation(async (key) => {
    if (key.startsWith('draft ')) await isRead;
    return readStore(key);
  });
  const { unmount } = open(room);
  await waitFor(() => expect(slowStore).toHaveBeenCalledWith(expect.stringMatching('draft')));
  expect(screen.queryByTestId('edit-chat-room-name')).toBeNull();
  answer();
  await waitFor(() => expect(field('name')).toHaveDisplayValue('Back office'));
  unmount();
  slowStore.mockImplementation(readStore);
});

test('a refused text stays, also when the form was opened with it as an early change', async () => {
  const { fail } = await signInToPlatform();
  const { room } = await findRoom('Roof repair crew');

  const first = open(room);
  await waitFor(() => expect(save()).toBeEnabled());
  fireEvent.changeText(field('description'), 'Long words');
  await fail({ method: 'PATCH', path: '/messages/', delay: 300, status: 422, times: 1 });
  fireEvent.press(save());
  first.unmount();
  const again = open({ ...room, chat_room_description: 'Long words' });
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  await waitFor(() => expect(save()).toBeEnabled());
  fireEvent.changeText(field('name'), 'Roof');
  again.unmount();

  open(room);
  expect(field('description')).toHaveDisplayValue('Long words');
});
