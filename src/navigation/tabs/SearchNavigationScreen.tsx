import { lazyPart } from '@/utils/lazyPart';

import { Stack, TabStack } from './TabStack';

const SearchWithFilters = lazyPart(
  () => import('@/screens/search/SearchWithFilters'),
  'SearchWithFilters',
);

export const SearchNavigationScreen = () => (
  <TabStack>
    <Stack.Screen name="Search" component={SearchWithFilters} options={{ headerShown: false }} />
  </TabStack>
);
