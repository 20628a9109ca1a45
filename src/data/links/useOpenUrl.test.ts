import { renderHook } from '@testing-library/react-native';

import { appConfig } from '@/config/appConfig';
import * as brandedApp from '@/config/brandedApp';
import { openLink } from '@/device/linkOpener/linkOpener';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { getCommunitySlugFromLink } from './linkedCommunity';
import { useOpenUrl } from './useOpenUrl';

const mockBrandedApp = brandedApp as { isBrandedApp: boolean };
jest.mock('@/config/brandedApp', () => ({ __esModule: true, isBrandedApp: false }));
jest.mock('@/config/crashReporting/crashReporting', () => ({ addBreadcrumb: jest.fn() }));
jest.mock('@/device/toast/showToast');
jest.mock('@/device/linkOpener/linkOpener', () => ({ openLink: jest.fn() }));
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
  jest.mocked(openLink).mockResolvedValue(true);
});

const ownDomainLink = 'https://community.acme.org/c/news/hello?x=1#comment_wrapper_4';

test('opens a link to a community on its own domain in the app, in that community', async () => {
  await expect(openUrl(ownDomainLink)).resolves.toBe(true);
  const target = 'kovalo://c/news/hello?x=1#comment_wrapper_4';
  expect(openLink).toHaveBeenLastCalledWith(target);
  expect(getCommunitySlugFromLink(target)).toBe('guild');

  for (const typed of ['community.acme.org/c/news', 'Https://community.acme.org/c/news']) {
    await openUrl(typed);
    expect(openLink).toHaveBeenLastCalledWith('kovalo://c/news');
  }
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

test('an address without its scheme is a web address', async () => {
  await openUrl('elsewhere.org/a');
  expect(openLink).toHaveBeenLastCalledWith('https://elsewhere.org/a');
});

test('says so when nothing opens the link', async () => {
  jest.mocked(openLink).mockRejectedValueOnce(new Error('No mail app'));
  await expect(openUrl('mailto:help@acme.org')).resolves.toBe(false);
  expect(showToast).toHaveBeenCalledWith(t('errors.unableToOpenURL'));
});

test.each([
  'intent://scan/#Intent;end',
  'javascript:alert(1)',
  'file:///sdcard/a',
  'content://a',
  '',
])('"%s" is no link', async (url) => {
  await expect(openUrl(url)).resolves.toBe(false);
  await expect(openUrl(url, appConfig, true)).resolves.toBe(false);
  expect(openLink).not.toHaveBeenCalled();
});
