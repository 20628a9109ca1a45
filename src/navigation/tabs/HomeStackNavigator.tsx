import { SpaceListScreen } from '@/screens/spaces/spaceList/SpaceListScreen';

import { createAppStack } from '../createAppStack';
import { LinkingScreensGroup } from '../groups/LinkingScreensGroup';
import { SharedScreensGroup } from '../groups/SharedScreensGroup';
import { useStackOptions } from '../useStackOptions';

const Stack = createAppStack();

export function HomeStackNavigator({ onOpen }: { onOpen: () => void }) {
  return (
    <Stack.Navigator screenOptions={{ ...useStackOptions(), headerTitleAlign: 'center' }}>
      <Stack.Screen name="Home" options={{ headerShown: false }}>
        {() => <SpaceListScreen onOpen={onOpen} />}
      </Stack.Screen>
      {SharedScreensGroup(Stack)}
      {LinkingScreensGroup(Stack)}
    </Stack.Navigator>
  );
}
