import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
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

const Form = ({ chatRoom }: { chatRoom: ChatRoom }) => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen
        name="EditChatRoomDetails"
        component={EditChatRoomDetailsScreen as ComponentType}
        initialParams={{ chatRoom }}
      />
    </Stack.Navigator>
  </NavigationContainer>
);

const field = (name: 'name' | 'description') => screen.getByTestId(`edit-chat-room-${name}`);
const save = () => fireEvent.press(screen.getByTestId('edit-chat-room-save'));

test('a group is renamed with what was typed now, and nothing else of it is changed', async () => {
  const { fail } = await signInToPlatform();
  const rooms = await getList<ChatRoom>(getMessagesUrl({ communityId: 1, pageParam: 1 }));
  const room = rooms.find(({ chat_room_name: name }) => name === 'Roof repair crew')!;
  const url = getMessageDetailsUrl({ communityId: 1, chatRoomUuid: room.uuid });
  const read = async () => getRoomTexts((await get<ChatRoomDetails>(url)).chat_room);

  const handedOver = { ...room, chat_room_name: 'Of yesterday' };
  const { rerender } = render(<Form key="left" chatRoom={handedOver} />, { wrapper: InApp });
  await waitFor(() => expect(field('name')).toHaveDisplayValue('Roof repair crew'));
  fireEvent.changeText(field('name'), 'A passing thought');
  rerender(<Form key="opened again" chatRoom={room} />);
  await waitFor(() => expect(field('name')).toHaveDisplayValue('Roof repair crew'));

  fireEvent.changeText(field('name'), 'Roof');
  await fail({ method: 'PATCH', path: room.uuid, status: 422, times: 1, body: { message: 'No' } });
  save();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith(expect.anything(), 'No'));
  expect(field('name')).toHaveDisplayValue('Roof');

  // Another admin is at work, too.
  const body = JSON.stringify({ description: 'Ladders are here' });
  await fetchRequest(url, { method: 'PATCH', body }, true);
  await waitFor(() => expect(screen.getByTestId('edit-chat-room-save')).toBeEnabled());
  save();
  await waitFor(() => expect(showToast).toHaveBeenCalledWith(t('editChatRoomDetails.success')));
  expect(await read()).toEqual({ name: 'Roof', description: 'Ladders are here' });
});
