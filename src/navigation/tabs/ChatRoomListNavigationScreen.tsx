import { lazyPart } from '@/utils/lazyPart';

import { createAppStack } from '../createAppStack';
import { LinkingScreensGroup } from '../groups/LinkingScreensGroup';
import { SharedScreensGroup } from '../groups/SharedScreensGroup';
import { useStackOptions } from '../useStackOptions';

const Stack = createAppStack();

const ChatRoomListScreen = lazyPart(
  () => import('@/screens/chat/ChatRoomListScreen'),
  'ChatRoomListScreen',
);

export function ChatRoomListNavigationScreen() {
  return (
    <Stack.Navigator screenOptions={{ ...useStackOptions(), headerTitleAlign: 'center' }}>
      <Stack.Screen
        name="ChatRoomListScreen"
        component={ChatRoomListScreen}
        options={{ headerShown: false }}
      />
      {SharedScreensGroup(Stack)}
      {LinkingScreensGroup(Stack)}
    </Stack.Navigator>
  );
}
