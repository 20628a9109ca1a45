/*
 * Checks that `openInBrowser` names the preferred browser when it opens an address, with both
 * library calls mocked.
 */
import { openBrowserAsync } from 'expo-web-browser';

import { openInBrowser } from './linkOpener';

jest.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: async () => ({ preferredBrowserPackage: 'org.browser' }),
  openBrowserAsync: jest.fn(),
}));

test('a page of our own domain goes to a browser by name, not back to the app', async () => {
  await openInBrowser('https://login.kovalo.example/terms');
  // Only the package is compared, so further options wouldn't fail the test.
  const options = expect.objectContaining({ browserPackage: 'org.browser' });
  expect(openBrowserAsync).toHaveBeenCalledWith('https://login.kovalo.example/terms', options);
});
