import { lazyPart } from '@/utils/lazyPart';

import { Stack, TabStack } from './TabStack';

const ChatRoomListScreen = lazyPart(
  () => import('@/screens/chat/ChatRoomListScreen'),
  'ChatRoomListScreen',
);

export const ChatRoomListNavigationScreen = () => (
  <TabStack>
    <Stack.Screen
      name="ChatRoomListScreen"
      component={ChatRoomListScreen}
      options={{ headerShown: false }}
    />
  </TabStack>
);
