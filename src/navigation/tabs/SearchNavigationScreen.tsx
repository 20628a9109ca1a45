import { createAppStack } from '../createAppStack';
import { LinkingScreensGroup } from '../groups/LinkingScreensGroup';
import { SharedScreensGroup } from '../groups/SharedScreensGroup';
import { NotBuiltYetScreen } from '../NotBuiltYetScreen';
import { useStackOptions } from '../useStackOptions';

const Stack = createAppStack();

export function SearchNavigationScreen() {
  return (
    <Stack.Navigator screenOptions={{ ...useStackOptions(), headerTitleAlign: 'center' }}>
      <Stack.Screen name="Search" component={NotBuiltYetScreen} options={{ headerShown: false }} />
      {SharedScreensGroup(Stack)}
      {LinkingScreensGroup(Stack)}
    </Stack.Navigator>
  );
}
