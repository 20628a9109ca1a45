/*
 * Checks that a message link in the launch state ends up as its chat room. The container gets that
 * state before a navigator is there, as when the app is still loading, and the navigator takes it
 * over once it mounts.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act } from '@testing-library/react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import { navigationRef } from '@/routes/navigationRef';
import { InApp } from '@/testing/platform';

import { createAppStack } from '../createAppStack';
import { LinkingScreensGroup } from './LinkingScreensGroup';

const Stack = createAppStack();

const params = { chatRoomUuid: '7c9e6679-7425-40de-944b-e07fc1f90ae7', messageId: '8' };
/**
 * The link lies above Root, as if it had been opened from there.
 */
const launchState = { routes: [{ name: 'Root' }, { name: 'MessageLinking', params }] };

const App = ({ isLoading }: { isLoading: boolean }) => (
  <InApp>
    <NavigationContainer ref={navigationRef} initialState={launchState}>
      {!isLoading && (
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Root">{() => null}</Stack.Screen>
          <Stack.Screen name="ChatRoomScreen">{() => null}</Stack.Screen>
          {LinkingScreensGroup(Stack)}
        </Stack.Navigator>
      )}
    </NavigationContainer>
  </InApp>
);

test.each(['still has to load', 'is there at once'])(
  'the link that opened the app leads to its room when its screen %s',
  async () => {
    // At first the container is empty; the rerender mounts the navigator, and with it the link's
    // screen.
    const { rerender } = renderWithTheme(<App isLoading />);
    rerender(<App isLoading={false} />);
    // Lets pending effects and promises finish, among them the link's `replace`.
    await act(async () => {});
    // `replace` keeps the position, so the room is at index 1, above Root, and the text '8' has
    // become the number 8.
    const room = navigationRef.getRootState()?.routes[1];
    expect(room).toMatchObject({ name: 'ChatRoomScreen', params: { scrollToMessageId: 8 } });
  },
);
