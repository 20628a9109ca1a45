import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { queryClient } from '@/api/query/queryClient';
import { getMessagesUrl } from '@/api/urls/chat';
import type { ChatRoom } from '@/data/chat/records';
import { showAlert } from '@/device/alert/alert';
import { getList } from '@/testing/ask';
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

afterEach(() => queryClient.clear());

test('a refused text stays, also when the form was opened with it as an early change', async () => {
  const { fail } = await signInToPlatform();
  const rooms = await getList<ChatRoom>(getMessagesUrl({ communityId: 1, pageParam: 1 }));
  const room = rooms.find(({ chat_room_name: name }) => name === 'Roof repair crew')!;
  const description = () => screen.getByTestId('edit-chat-room-description');
  const save = () => screen.getByTestId('edit-chat-room-save');

  const first = open(room);
  await waitFor(() => expect(save()).toBeEnabled());
  fireEvent.changeText(description(), 'Long words');
  await fail({ method: 'PATCH', path: '/messages/', delay: 300, status: 422, times: 1 });
  fireEvent.press(save());
  first.unmount();
  const again = open({ ...room, chat_room_description: 'Long words' });
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  await waitFor(() => expect(save()).toBeEnabled());
  fireEvent.changeText(screen.getByTestId('edit-chat-room-name'), 'Roof');
  again.unmount();

  open(room);
  expect(description()).toHaveDisplayValue('Long words');
});
