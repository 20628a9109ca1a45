import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import type { PagedResponse } from '@/api/query/paging';
import { queryClient } from '@/api/query/queryClient';
import { getMessagesUrl } from '@/api/urls/chat';
import type { ChatRoom } from '@/data/chat/records';
import type { ScreenProps } from '@/routes/routes';
import { InApp, signInToPlatform } from '@/testing/platform';

import { ChatRoomDetailsScreen } from './ChatRoomDetailsScreen';

afterEach(() => queryClient.clear());

test('the details of a room follow what others change', async () => {
  await signInToPlatform();
  const { records } = await fetchRequest<PagedResponse<ChatRoom>>(
    getMessagesUrl({ communityId: 1, pageParam: 1 }),
    {},
    true,
  );
  const room = records.find(({ chat_room_name: name }) => name === 'Roof repair crew')!;
  const chatRoom = { ...room, chat_room_name: 'Roof', chat_room_participants_count: 9 };
  const props = { route: { params: { chatRoom } } } as ScreenProps<'ChatRoomDetailsScreen'>;
  render(
    <NavigationContainer>
      <ChatRoomDetailsScreen {...props} />
    </NavigationContainer>,
    { wrapper: InApp },
  );
  expect(await screen.findByText('Roof repair crew')).toBeOnTheScreen();
  expect(screen.getByText(String(room.chat_room_participants_count))).toBeOnTheScreen();
});
