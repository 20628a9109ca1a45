import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import type { PagedResponse } from '@/api/query/paging';
import { getMessagesUrl } from '@/api/urls/chat';
import { ActionSheetProvider } from '@/components/sheets/ActionSheetProvider';
import type { ChatRoom } from '@/data/chat/records';
import type { SharedRoutes } from '@/routes/routes';
import { InApp, signInToPlatform } from '@/testing/platform';

import { ChatRoomDetailsScreen } from './ChatRoomDetailsScreen';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

jest.mock('@/device/toast/showToast');

type Routes = Pick<SharedRoutes, 'ChatRoomScreen' | 'ChatRoomDetailsScreen' | 'BookmarksScreen'>;

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/** Opens the details above their room, with a record that is older than the platform's. */
async function openDetails() {
  const platform = await signInToPlatform();
  const url = getMessagesUrl({ communityId: 1, pageParam: 1 });
  const { records } = await fetchRequest<PagedResponse<ChatRoom>>(url, {}, true);
  const room = records.find(({ chat_room_name: name }) => name === 'Roof repair crew')!;
  const params = {
    chatRoom: { ...room, chat_room_name: 'Roof', chat_room_participants_count: 9 },
  };
  const navigation = createNavigationContainerRef<Routes>();
  const routes = [
    { name: 'BookmarksScreen' },
    { name: 'ChatRoomScreen', params },
    { name: 'ChatRoomDetailsScreen', params },
  ];
  render(
    <NavigationContainer ref={navigation} initialState={{ routes }}>
      <ActionSheetProvider>
        <Stack.Navigator>
          <Stack.Screen name="BookmarksScreen" component={Nothing} />
          <Stack.Screen name="ChatRoomScreen" component={Nothing} />
          <Stack.Screen
            name="ChatRoomDetailsScreen"
            component={ChatRoomDetailsScreen as ComponentType}
          />
        </Stack.Navigator>
      </ActionSheetProvider>
    </NavigationContainer>,
    { wrapper: InApp },
  );
  await screen.findByText('Roof repair crew');
  return { ...platform, navigation, room };
}

test('the details of a room follow what others change', async () => {
  const { room } = await openDetails();
  expect(screen.getByText(String(room.chat_room_participants_count))).toBeOnTheScreen();
});

test('a room that is left closes, and nothing that was opened meanwhile', async () => {
  const { control, hold, navigation } = await openDetails();
  const giveAnswer = hold('DELETE', 'chat_room_participants');
  const askedMethods = async () =>
    (await control('received', {})).requests.map(({ method }) => method);
  fireEvent.press(screen.getByLabelText('Leave Room'));
  const leave = await screen.findByText('Leave');
  expect(await askedMethods()).not.toContain('DELETE');
  await waitFor(async () => {
    fireEvent.press(leave);
    expect(await askedMethods()).toContain('DELETE');
  });
  act(() => navigation.goBack());
  act(() => navigation.navigate('BookmarksScreen'));
  const openRoutes = () => navigation.getRootState()?.routes.map(({ name }) => name);
  expect(openRoutes()).toEqual(['BookmarksScreen', 'ChatRoomScreen', 'BookmarksScreen']);
  giveAnswer();
  await waitFor(() => expect(openRoutes()).toEqual(['BookmarksScreen', 'BookmarksScreen']));
});
