/*
 * Tests how links are matched to communities by their host, first in the platform's own app, then
 * in branded builds, and then in the lookups of slug, page and community. The branded flag is a
 * field of a mocked module: a test switches it on, and afterEach switches it off again for the
 * next one.
 */
import { appConfig } from '@/config/appConfig';
import * as brandedApp from '@/config/brandedApp';
import {
  getCommunityFromUrlThatsPartOfUserCommunities,
  getCommunitySlugFromLink,
  getPageUrlFromLink,
  rememberPageOfLink,
} from '@/data/links/linkedCommunity';

import { isUrlFromKovaloCommunity } from './communityLinks';

const mockBrandedApp = brandedApp as { isBrandedApp: boolean };
// Jest lifts this call above the imports, so the code under test reads the same object. Without
// __esModule the namespace import would be a copy, and setting the flag on it would change nothing
// there.
jest.mock('@/config/brandedApp', () => ({ __esModule: true, isBrandedApp: false }));

afterEach(() => {
  mockBrandedApp.isBrandedApp = false;
});

// What stands before an @ is a user name, not the host. The domain counts only as whole labels at
// the host's end, so a query or a longer name that ends in the same letters doesn't match.
test.each([
  ['https://acme.kovalo.example/c/x', true],
  ['https://kovalo.example', true],
  ['acme.kovalo.example/c/x', true],
  ['https://evil.org/?x=.kovalo.example', false],
  ['https://kovalo.example.evil.org/', false],
  ['https://evilkovalo.example/', false],
  ['https://kovalo.example@evil.org/', false],
  ['mailto:help@kovalo.example', false],
])("the platform's app knows its communities: %s is %s", (url, isOwn) => {
  expect(isUrlFromKovaloCommunity(url)).toBe(isOwn);
});

const subdomainBuild = { ...appConfig, subdomain: 'team' };
const ownDomainBuild = { ...appConfig, domainRegex: 'brand\\.org' };

// The first build needs both its domain and its subdomain, so "other" and the bare domain fail.
// For the second, www doesn't count as a subdomain, but "shop" does.
test.each([
  [subdomainBuild, 'https://team.kovalo.example/c/x', true],
  [subdomainBuild, 'https://other.kovalo.example/c/x', false],
  [subdomainBuild, 'https://kovalo.example/c/x', false],
  [subdomainBuild, 'https://team.evil.org/?x=kovalo.example', false],
  [ownDomainBuild, 'https://www.brand.org/c/x', true],
  [ownDomainBuild, 'https://shop.brand.org/c/x', false],
  [ownDomainBuild, 'https://brand.org.evil.org/c/x', false],
  [ownDomainBuild, 'https://team.kovalo.example/c/x', false],
])('a branded build knows its own community only: %#', (config, url, isOwn) => {
  mockBrandedApp.isBrandedApp = true;
  expect(isUrlFromKovaloCommunity(url, config)).toBe(isOwn);
});

test('takes the slug from the host, else from the link that the app opened, else from the build', () => {
  expect(getCommunitySlugFromLink('https://acme.kovalo.example/c/x')).toBe('acme');
  expect(getCommunitySlugFromLink('https://evil.org/acme.kovalo.example')).toBe('kovalo');

  const pageUrl = 'https://community.acme.org/c/x';
  // This link names no community in its host, so the slug comes from what was remembered; a link
  // with another path finds nothing there.
  rememberPageOfLink({ link: 'kovalo://c/x', pageUrl, communitySlug: 'makers' });
  expect(getCommunitySlugFromLink('kovalo://c/x')).toBe('makers');
  expect(getPageUrlFromLink('kovalo://c/x')).toBe(pageUrl);
  expect(getCommunitySlugFromLink('kovalo://c/other')).toBe('kovalo');
  expect(getPageUrlFromLink('kovalo://c/other')).toBeUndefined();
});

test('finds the community of a link by its host', () => {
  // The ids are the positions 0 to 2. The empty root_url must match nothing, and the team's
  // address must win over the shorter one listed before it.
  const communities = ['', 'acme.org', 'team.acme.org'].map((root_url, id) => ({
    id,
    root_url,
    host: '',
    slug: '',
    name: '',
  }));
  const findId = (url: string) =>
    getCommunityFromUrlThatsPartOfUserCommunities(url, communities)?.id;
  expect(findId('https://team.acme.org/c/x')).toBe(2);
  expect(findId('https://www.acme.org/c/x')).toBe(1);
  expect(findId('https://evil.org/?from=acme.org')).toBeUndefined();
  expect(findId('mailto:help@acme.org')).toBeUndefined();
});
