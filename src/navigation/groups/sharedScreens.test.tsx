/*
 * Mounts the shared screens in a real stack and checks what the id of a post does to the history.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';

import type { AppRoutes } from '@/routes/routes';
import { InApp } from '@/testing/platform';

import { createAppStack } from '../createAppStack';
import { SharedScreensGroup } from './SharedScreensGroup';

// The screens draw nothing: only the routes matter here, and no screen module has to load.
jest.mock('@/utils/lazyPart', () => ({ lazyPart: () => () => null }));

test('behind another post, opened by a notification, is the one that was being read', () => {
  const Stack = createAppStack();
  const navigation = createNavigationContainerRef<AppRoutes>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>{SharedScreensGroup(Stack)}</Stack.Navigator>
    </NavigationContainer>,
    { wrapper: InApp },
  );
  const read = (postId: number) =>
    act(() => navigation.navigate('PostDetailsScreen', { postId, spaceId: 3 }));
  read(1);
  read(2);
  // The same id again adds no route. The history ends in 1, 2 and not 1, 2, 2, so one step back
  // reaches post 1.
  read(2);
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ postId: 1 });
});
