import { renderHook } from '@testing-library/react-native';

import { appConfig } from '@/config/appConfig';
import * as brandedApp from '@/config/brandedApp';
import { captureException } from '@/config/crashReporting/crashReporting';
import { canOpenLink, openLink } from '@/device/linkOpener/linkOpener';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { getCommunitySlugFromLink } from './linkedCommunity';
import { useOpenUrl } from './useOpenUrl';

const mockBrandedApp = brandedApp as { isBrandedApp: boolean };
jest.mock('@/config/brandedApp', () => ({ __esModule: true, isBrandedApp: false }));
jest.mock('@/config/crashReporting/crashReporting', () => ({
  addBreadcrumb: jest.fn(),
  captureException: jest.fn(),
}));
jest.mock('@/device/toast/showToast');
jest.mock('@/device/linkOpener/linkOpener', () => ({
  canOpenLink: jest.fn(),
  openLink: jest.fn(),
}));
jest.mock('@/data/session/CommunitiesContext', () => ({
  useCommunitiesContext: () => ({
    communities: [{ id: 1, slug: 'guild', root_url: 'community.acme.org', host: '', name: '' }],
  }),
}));

const openUrl = (...link: Parameters<ReturnType<typeof useOpenUrl>['openUrl']>) =>
  renderHook(useOpenUrl).result.current.openUrl(...link);

beforeEach(() => {
  jest.clearAllMocks();
  mockBrandedApp.isBrandedApp = false;
  jest.mocked(canOpenLink).mockResolvedValue(true);
  jest.mocked(openLink).mockResolvedValue(true);
});

const ownDomainLink = 'https://community.acme.org/c/news/hello?x=1#comment_wrapper_4';

test('opens a link to a community on its own domain in the app, in that community', async () => {
  await expect(openUrl(ownDomainLink)).resolves.toBe(true);
  const target = 'kovalo://c/news/hello?x=1#comment_wrapper_4';
  expect(openLink).toHaveBeenLastCalledWith(target);
  expect(getCommunitySlugFromLink(target)).toBe('guild');

  await openUrl('community.acme.org/c/news');
  expect(openLink).toHaveBeenLastCalledWith('kovalo://c/news');
});

test.each([
  'https://guild.kovalo.example/c/news',
  'https://community.acme.org/about',
  'https://elsewhere.org/c/?from=community.acme.org',
  'mailto:help@community.acme.org',
])('hands %s over as it is', async (url) => {
  await openUrl(url);
  expect(openLink).toHaveBeenLastCalledWith(url);
});

test('a branded build hands every link over as it is', async () => {
  mockBrandedApp.isBrandedApp = true;
  await openUrl(ownDomainLink);
  expect(openLink).toHaveBeenLastCalledWith(ownDomainLink);
});

test('opens a community link in the app when asked to, unless its host has several subdomains', async () => {
  await openUrl('https://guild.kovalo.example/c/news', appConfig, true);
  expect(openLink).toHaveBeenLastCalledWith('kovalo://c/news');

  const deepHost = 'https://a.guild.kovalo.example/c/news';
  await expect(openUrl(deepHost, appConfig, true)).resolves.toBe(deepHost);
  expect(openLink).toHaveBeenCalledTimes(1);
});

test('says so when nothing opens the link', async () => {
  jest.mocked(canOpenLink).mockResolvedValueOnce(false);
  await expect(openUrl('odd:link')).resolves.toBe(false);
  expect(showToast).toHaveBeenCalledTimes(1);

  const failure = new Error('no opener');
  jest.mocked(canOpenLink).mockRejectedValueOnce(failure);
  await expect(openUrl('odd:link')).resolves.toBe(false);
  expect(showToast).toHaveBeenCalledTimes(2);
  expect(showToast).toHaveBeenLastCalledWith(t('errors.unableToOpenURL'));
  expect(captureException).toHaveBeenCalledWith(failure);
});
