/*
 * Renders a small root stack beneath the real `PendingTargetProvider` and checks when a target
 * opens, and how often. `isLoading` takes the stack away while the provider stays, as happens when
 * the community changes; a target set meanwhile waits in the provider until `useOpenPendingTarget`
 * runs in the new stack. The session, the community and the incoming addresses are mocked, and the
 * outcome is read from `navigationRef`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from 'react-native';

import apiClient from '@/api/query/apiClient';
import type { Community } from '@/data/session/records';
import { onIncomingLink } from '@/device/incomingLinks/incomingLinks';
import { navigationRef } from '@/routes/navigationRef';

import { PendingTargetProvider, useOpenPendingTarget, useOpenTarget } from './pendingTarget';

/**
 * Jest lifts the mocks above this line and lets their factories use outer variables only if the
 * names begin with "mock". The object is changed in place, so a new token is seen at the next
 * render.
 */
const mockSession = {
  token: 'secret',
  isLoading: false,
  chosenCommunityId: 1,
};
const mockSetCommunity = jest.fn();
jest.mock('@/data/session/UserSessionContext', () => ({ useUserSession: () => mockSession }));
jest.mock('@/data/session/CommunityContext', () => ({
  useCommunityContext: () => ({ setCurrentCommunity: mockSetCommunity }),
}));
// Gives back an unsubscribe function that does nothing. `receive` takes the listener from the
// mock's last call and calls it by hand.
jest.mock('@/device/incomingLinks/incomingLinks', () => ({
  onIncomingLink: jest.fn(() => () => {}),
}));

const Stack = createNativeStackNavigator();
const profile = { screen: 'MemberScreen', params: { memberId: '5' } } as const;

/**
 * Its id differs from the chosen 1, so `openTarget` has to change the community first. With id 1
 * it would set the target directly.
 */
const growers = { id: 2 } as Community;

function Tabs() {
  const openTarget = useOpenTarget();
  return <Button title="A grower's profile" onPress={() => openTarget(profile, growers)} />;
}

/**
 * Effects of children run before those of their parent, so the navigator is ready when the hook's
 * effect navigates.
 */
function RootStack() {
  useOpenPendingTarget();
  return (
    <Stack.Navigator>
      <Stack.Screen name="Root" component={Tabs} />
      <Stack.Screen name="MemberScreen">{() => null}</Stack.Screen>
      <Stack.Screen name="ProfileLinking">{() => null}</Stack.Screen>
    </Stack.Navigator>
  );
}

/**
 * Only the stack depends on `isLoading`. If the provider went with it, its state and the waiting
 * target would be lost.
 */
const App = ({ isLoading }: { isLoading: boolean }) => (
  <NavigationContainer ref={navigationRef}>
    <PendingTargetProvider>{!isLoading && <RootStack />}</PendingTargetProvider>
  </NavigationContainer>
);

const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/** An address reaches the running app. */
const receive = (url: string) =>
  act(async () => jest.mocked(onIncomingLink).mock.lastCall?.[0](url));

// One test empties the token of the shared object; a test after it would otherwise start signed
// out.
beforeEach(() => {
  mockSession.token = 'secret';
});

test('a target in another community outlives the stack, and opens once', () => {
  const { rerender } = render(<App isLoading={false} />);
  // Choosing a community takes the stack away, as loading its session does.
  mockSetCommunity.mockImplementation(() => rerender(<App isLoading />));

  fireEvent.press(screen.getByRole('button'));
  expect(mockSetCommunity).toHaveBeenCalledWith(growers);
  rerender(<App isLoading={false} />);
  expect(openRoutes()).toEqual(['Root', 'MemberScreen']);

  // Going back first means that a `MemberScreen` in the rebuilt stack could come only from a
  // second opening. The target was cleared when it opened, so "Root" stands alone.
  act(() => navigationRef.goBack());
  rerender(<App isLoading />);
  rerender(<App isLoading={false} />);
  expect(openRoutes()).toEqual(['Root']);
});

test('what is in front is brought up to date once a target is open', () => {
  const seen: (string | undefined)[] = [];
  // Notes which screen is in front at the moment of the refresh, which shows that the refresh
  // comes after the navigation.
  const refresh = () => void seen.push(navigationRef.getCurrentRoute()?.name);
  jest.spyOn(apiClient, 'refreshInSight').mockImplementation(refresh);
  mockSetCommunity.mockImplementation(() => {});
  render(<App isLoading={false} />);
  // Both presses pass the same `profile` object. The second still takes effect because the target
  // was set back to undefined in between; the screen isn't stacked twice, but the refresh runs
  // again.
  for (const button of Array(2).fill(screen.getByRole('button'))) fireEvent.press(button);
  expect(openRoutes()).toEqual(['Root', 'MemberScreen']);
  expect(seen).toEqual(['MemberScreen', 'MemberScreen']);
});

test('an address that arrives while the session loads waits for it', async () => {
  const { rerender } = render(<App isLoading />);
  // The token is there although the stack isn't, so the provider keeps the target.
  await receive('kovalo://u/5');
  rerender(<App isLoading={false} />);
  expect(openRoutes()).toEqual(['Root', 'ProfileLinking']);
});

test('an address that arrives while nobody is signed in is not kept', async () => {
  // An empty token stops the link before a target is made from it, so nothing is waiting when the
  // stack appears.
  mockSession.token = '';
  const { rerender } = render(<App isLoading />);
  await receive('kovalo://u/5');
  rerender(<App isLoading={false} />);
  expect(openRoutes()).toEqual(['Root']);
});
