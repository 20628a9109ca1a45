import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import { BlockedUsersProvider } from '@/data/members/BlockedUsersContext';

import { ManageBlockedUsersScreen } from './ManageBlockedUsersScreen';

jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

test('unblocking a member takes away all their entries, on the device as well', async () => {
  const user = (communityMemberId: number, name: string) => ({
    communityMemberId,
    name,
    avatarUrl: '',
  });
  await AsyncStorage.setItem(
    'blocked-users',
    JSON.stringify([user(1, 'Ana'), user(2, 'Ben'), user(1, 'Ana')]),
  );
  renderWithTheme(
    <BlockedUsersProvider>
      <ManageBlockedUsersScreen />
    </BlockedUsersProvider>,
  );
  await act(async () => {});

  const [first] = screen.getAllByText('Unblock');
  fireEvent.press(first!);
  expect(screen.queryByText('Ana')).toBeNull();
  fireEvent.press(screen.getByText('Unblock'));
  expect(screen.getByText('You have no blocked members.')).toBeVisible();
  await act(async () => {});
  expect(await AsyncStorage.getItem('blocked-users')).toBe('[]');
});
