import { createAppStack } from '../createAppStack';
import { LinkingScreensGroup } from '../groups/LinkingScreensGroup';
import { SharedScreensGroup } from '../groups/SharedScreensGroup';
import { SpaceListScreen } from './SpaceListScreen';
import { useTabStackOptions } from './useTabStackOptions';

const Stack = createAppStack();

export function HomeStackNavigator({ onOpen }: { onOpen: () => void }) {
  return (
    <Stack.Navigator screenOptions={useTabStackOptions()}>
      <Stack.Screen name="Home" options={{ headerShown: false }}>
        {() => <SpaceListScreen onOpen={onOpen} />}
      </Stack.Screen>
      {SharedScreensGroup(Stack)}
      {LinkingScreensGroup(Stack)}
    </Stack.Navigator>
  );
}
