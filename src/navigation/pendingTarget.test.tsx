import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from 'react-native';

import type { Community } from '@/api/records/session';
import { onIncomingTarget } from '@/navigation/linking/incomingAddresses';

import { navigationRef } from './navigationRef';
import { PendingTargetProvider, useOpenPendingTarget, useOpenTarget } from './pendingTarget';
import type { RootRoutes, Target } from './routes';

const mockSession = {
  token: 'secret',
  isLoading: false,
  currentCommunity: { id: 1 } as Community,
  setCurrentCommunity: jest.fn(),
};
jest.mock('@/contexts/UserSessionContext', () => ({ useUserSession: () => mockSession }));
jest.mock('@/navigation/linking/incomingAddresses', () => ({
  onIncomingTarget: jest.fn(() => () => {}),
}));

const Stack = createNativeStackNavigator();
const profile = { screen: 'MemberScreen', params: { memberId: '5' } } as const;

const growers = { id: 2 } as Community;

function Tabs() {
  const openTarget = useOpenTarget();
  return <Button title="A grower's profile" onPress={() => openTarget(profile, growers)} />;
}

function RootStack() {
  useOpenPendingTarget();
  return (
    <Stack.Navigator>
      <Stack.Screen name="Root" component={Tabs} />
      <Stack.Screen name="MemberScreen">{() => null}</Stack.Screen>
    </Stack.Navigator>
  );
}

const App = ({ isLoading }: { isLoading: boolean }) => (
  <NavigationContainer ref={navigationRef}>
    <PendingTargetProvider>{!isLoading && <RootStack />}</PendingTargetProvider>
  </NavigationContainer>
);

const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/** An address reaches the running app. */
const receive = (target: Target<RootRoutes>) =>
  act(() => jest.mocked(onIncomingTarget).mock.lastCall?.[0](target));

beforeEach(() => {
  mockSession.token = 'secret';
});

test('a target in another community outlives the stack, and opens once', async () => {
  const { rerender } = render(<App isLoading={false} />);
  mockSession.setCurrentCommunity.mockImplementation(() => rerender(<App isLoading />));

  fireEvent.press(screen.getByRole('button'));
  expect(mockSession.setCurrentCommunity).toHaveBeenCalledWith(growers);
  rerender(<App isLoading={false} />);
  expect(openRoutes()).toEqual(['Root', 'MemberScreen']);

  act(() => navigationRef.goBack());
  rerender(<App isLoading />);
  rerender(<App isLoading={false} />);
  expect(openRoutes()).toEqual(['Root']);
});

test('an address that arrives while the session loads waits for it', () => {
  const { rerender } = render(<App isLoading />);
  receive(profile);
  rerender(<App isLoading={false} />);
  expect(openRoutes()).toEqual(['Root', 'MemberScreen']);
});

test('an address that arrives while nobody is signed in is not kept', () => {
  mockSession.token = '';
  const { rerender } = render(<App isLoading />);
  receive(profile);
  rerender(<App isLoading={false} />);
  expect(openRoutes()).toEqual(['Root']);
});
