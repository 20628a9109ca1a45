/*
 * Tests two fallback screens against mocked device, network and session modules. The sign-out
 * tests run the real sign-out hook over real storage functions, to check the order of its steps
 * whatever the server does. The tests of unknown paths switch between a build with its own site
 * and one without by changing the shared appConfig. Mocks and mockCommunities live as long as the
 * file, so the order of the tests matters where they aren't reset.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { clearStorage, getStorageData, setStorageData } from '@/api/storage';
import { getLogoutDeviceUrl } from '@/api/urls/session';
import { renderWithTheme } from '@/components/theme/renderWithTheme';
import { appConfig } from '@/config/appConfig';
import { openOutside } from '@/data/links/openOutside';
import { reloadApp } from '@/device/updates/updates';

import { CommunityNotAvailableScreen } from './CommunityNotAvailableScreen';
import { NotFoundScreen } from './NotFoundScreen';

/**
 * Jest lifts the jest.mock calls above the imports and lets their factories use outer variables
 * only if the names begin with "mock".
 */
const mockRequest = jest.fn();
let mockCommunities = [{ id: 1 }];

jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/api/storage', () => {
  const storage = jest.requireActual('@/api/storage');
  // The real one ends with the app's new start, which no test has.
  return { ...storage, clearStorageForGood: storage.clearStorage };
});
jest.mock('@/device/badge/badge', () => ({ setAppBadge: jest.fn(async () => {}) }));
jest.mock('@/device/push/push', () => ({
  forgetPushes: jest.fn(async () => {}),
  endPushes: jest.fn(async () => {}),
}));
// Keeps the items in memory. The map is made inside the factory because the factory can't refer to
// ordinary variables of this file. A missing key gives null.
jest.mock('@/device/secureStore/secureStore', () => {
  const items = new Map<string, string>();
  return {
    getSecureItem: async (key: string) => items.get(key) ?? null,
    setSecureItem: async (key: string, value: string) => void items.set(key, value),
    deleteSecureItem: async (key: string) => void items.delete(key),
  };
});
jest.mock('@/api/fetchRequest', () => ({
  ...jest.requireActual<object>('@/api/fetchRequest'),
  // The wrapper reads mockRequest at the time of a call. Passing mockRequest itself would read it
  // while the imports load, before it has a value.
  fetchRequest: (...request: unknown[]) => mockRequest(...request),
}));
jest.mock('@/screens/shared/header/CommunitySwitcherBottomSheet', () => ({
  CommunitySwitcherBottomSheet: () => null,
}));
jest.mock('@/data/links/openOutside', () => ({ openOutside: jest.fn() }));
jest.mock('@/data/session/CommunitiesContext', () => ({
  useCommunitiesContext: () => ({ communities: [] }),
}));
// Reads mockCommunities at each render, so a test can assign another list before it renders. The
// chosen community stays 1.
jest.mock('@/data/session/UserSessionContext', () => ({
  useUserSession: () => ({ communities: mockCommunities, chosenCommunityId: 1 }),
}));
jest.mock('@/device/updates/updates', () => ({ runningUpdate: {}, reloadApp: jest.fn() }));

describe('signing out of a closed community', () => {
  beforeEach(async () => {
    // The timers have to be fake before the screen renders, so that the test can let three seconds
    // pass at once.
    jest.useFakeTimers();
    await clearStorage();
    await setStorageData('device-server-id', '12');
  });
  afterEach(() => jest.useRealTimers());

  test.each([
    ['answers', async () => {}],
    ['fails', async () => Promise.reject(new Error('Offline'))],
    ['never answers', () => new Promise(() => {})],
  ])('ends its notifications, then forgets everything, when the server %s', async (_case, end) => {
    // Holds what storage contains at the moment of the request. If sign-out cleared storage first,
    // this would be null instead of '12'.
    let storedThen: unknown;
    mockRequest.mockImplementation(async () => {
      storedThen = await getStorageData('device-server-id');
      return end();
    });
    renderWithTheme(<CommunityNotAvailableScreen />);
    expect(screen.queryByText('Switch community')).toBeNull();

    fireEvent.press(screen.getByText('Logout'));
    // In the third case the request never settles, so sign-out has to go on without it within
    // these 3000 milliseconds. The async act also lets the storage promises finish.
    await act(async () => {
      await jest.advanceTimersByTimeAsync(3000);
    });
    expect(mockRequest.mock.lastCall?.[0]).toBe(getLogoutDeviceUrl('12'));
    expect(storedThen).toBe('12');
    expect(await getStorageData('device-server-id')).toBeNull();
    expect(reloadApp).toHaveBeenCalled();
  });
});

test('a member of other communities may switch', () => {
  // The new list stays for the tests that follow, which don't render this screen. The sign-out
  // tests expect no switch button, so they need the list with one community and stand above.
  mockCommunities = [{ id: 1 }, { id: 2 }];
  renderWithTheme(<CommunityNotAvailableScreen />);
  expect(screen.getByText('Switch community')).toBeVisible();
});

describe('a path without a screen', () => {
  const navigation = { pop: jest.fn(), navigate: jest.fn(), isFocused: () => true };
  const show = async (path: string, host?: string) => {
    const props = { navigation, route: { params: { path, host } } } as never;
    renderWithTheme(<NotFoundScreen {...(props as Parameters<typeof NotFoundScreen>[0])} />);
    // The empty act lets the screen's effect finish: it awaits openOutside before it pops, so a
    // check right after rendering would come too early.
    await act(async () => {});
  };
  // appConfig is one object for all tests here, so a host left in it would make the next test open
  // a browser.
  afterEach(() => {
    appConfig.communityRequestHostDomain = '';
  });

  // Both forms end in the same page. '/u/42/posts/acme' loses its last part, the community, and
  // becomes '/u/42/posts', then loses the leading slash; the second form has no slash to lose.
  test.each(['/u/42/posts/acme', 'u/42/posts/acme'])(
    'opens in the browser where the build has a site: %s',
    async (path) => {
      appConfig.communityRequestHostDomain = 'team.acme.org';
      await show(path);
      expect(navigation.pop).toHaveBeenCalled();
      expect(openOutside).toHaveBeenLastCalledWith('https://team.acme.org/u/42/posts');
      // A host that came with the link wins over the configured one.
      await show(path, 'growers.kovalo.example');
      expect(openOutside).toHaveBeenLastCalledWith('https://growers.kovalo.example/u/42/posts');
    },
  );

  test("stays in the platform's own app", async () => {
    // Forgets the calls of the tests above, which did open the browser; otherwise the check for no
    // call would fail.
    jest.clearAllMocks();
    await show('/u/42/posts/acme');
    expect(openOutside).not.toHaveBeenCalled();
    expect(screen.getByText("This screen doesn't exist.")).toBeVisible();

    // Not to whatever is open in the tabs.
    fireEvent.press(screen.getByText('Go to home screen!'));
    // The target is nested: Root holds HomeTab, which holds Home, and each level names the next in
    // its params.
    const [route, params] = navigation.navigate.mock.lastCall;
    expect([route, params.screen, params.params.screen]).toEqual(['Root', 'HomeTab', 'Home']);
  });
});
