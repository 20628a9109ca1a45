/*
 * Checks that a late answer to an invitation leaves the open screens alone. The mutation is mocked
 * with a promise that the test settles by hand, and the community counts as entered, so the token
 * is sent on mount.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';

import { navigationRef } from '@/routes/navigationRef';

import { createAppStack } from '../createAppStack';
import { InvitationLinking } from './InvitationLinking';

const Stack = createAppStack();

let acceptInvitation = () => {};
jest.mock('@/data/spaces/mutations', () => ({
  useJoinSpaceWithInvitationToken: () => ({
    joinSpaceWitInvitationToken: () =>
      new Promise((resolve) => {
        // Handed out so that the test decides when the platform answers.
        acceptInvitation = () => resolve({});
      }),
  }),
}));
jest.mock('./linkScreens', () => ({
  useCommunityLinking: () => ({ isEntering: false, communityId: 1 }),
}));
jest.mock('../groups/InCommunity', () => ({
  inItsCommunity: ({ children }: { children: unknown }) => children,
}));

test('an invitation that is accepted after its screen has closed closes no other one', async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Root">{() => null}</Stack.Screen>
        <Stack.Screen name="ContactScreen">{() => null}</Stack.Screen>
        <Stack.Screen name="InvitationLinking" component={InvitationLinking} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigationRef.navigate('ContactScreen'));
  act(() => navigationRef.navigate('InvitationLinking', { invitation_token: 'welcome' }));
  // Leaves ContactScreen on top of Root, so one pop too many would show as Root.
  act(() => navigationRef.goBack());
  // The async `act` lets the promise chain behind the answer run before the check.
  await act(async () => acceptInvitation());
  expect(navigationRef.getCurrentRoute()?.name).toBe('ContactScreen');
});
