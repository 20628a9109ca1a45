import { lazyPart } from '@/utils/lazyPart';

import { createAppStack } from '../createAppStack';
import { LinkingScreensGroup } from '../groups/LinkingScreensGroup';
import { SharedScreensGroup } from '../groups/SharedScreensGroup';
import { useStackOptions } from '../useStackOptions';

const Stack = createAppStack();

const SearchWithFilters = lazyPart(
  () => import('@/screens/search/SearchWithFilters'),
  'SearchWithFilters',
);

export function SearchNavigationScreen() {
  return (
    <Stack.Navigator screenOptions={{ ...useStackOptions(), headerTitleAlign: 'center' }}>
      <Stack.Screen name="Search" component={SearchWithFilters} options={{ headerShown: false }} />
      {SharedScreensGroup(Stack)}
      {LinkingScreensGroup(Stack)}
    </Stack.Navigator>
  );
}
