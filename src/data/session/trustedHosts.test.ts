import { buildSettings } from '@/device/buildSettings/buildSettings';

import { isTrustedUrl } from './trustedHosts';

const communities = [
  { host: 'makers.kovalo.example', root_url: 'makers.kovalo.example' },
  { host: '', root_url: 'https://community.acme.org/' },
];
const isTrusted = (url: string) => isTrustedUrl(url, communities);

afterEach(() => {
  buildSettings.communityRequestHostDomain = '';
});

test.each([
  'https://app.kovalo.example/api/mobile/v1/cookies',
  'https://kovalo.example',
  'HTTPS://Makers.Kovalo.Example/live/1#top',
  'https://community.acme.org/checkout/1',
])('trusts %s', (url) => {
  expect(isTrusted(url)).toBe(true);
});

test.each([
  'https://other.kovalo.example/',
  'http://app.kovalo.example/',
  'https://evil.example/?x=app.kovalo.example',
  'https://evil.example/#.kovalo.example',
  'https://evil.example/kovalo.example',
  'https://evilkovalo.example/',
  'https://kovalo.example.evil.example/',
  'https://sub.community.acme.org/',
  'https://acme.org/',
  'https://app.kovalo.example./',
  'https://app.kovalo.example:8443/',
  'https://app.kovalo.example@evil.example/',
  'https://user@app.kovalo.example/',
  'https://evil.example\\@app.kovalo.example/',
  'https://app.kovalo.example\\@evil.example/',
  'https://app.kovalo.example\t@evil.example/',
  'https://app.kovalo.example\n.evil.example/',
  ' https://app.kovalo.example/',
  'https://app。kovalo.example/',
  'https://app.kоvalo.example/',
  'https://app%2Ekovalo.example/',
  'https:app.kovalo.example/',
  'https:///app.kovalo.example/',
  '//app.kovalo.example/',
  'app.kovalo.example/',
  '/c/general',
  'javascript://app.kovalo.example/%0aalert(1)',
  'kovalo://app.kovalo.example/',
  'file://app.kovalo.example/',
  'https://',
  '',
])('keeps the token from %j', (url) => {
  expect(isTrusted(url)).toBe(false);
});

test('trusts the host of a branded build, and only that host', () => {
  buildSettings.communityRequestHostDomain = 'team.brand.org';
  expect(isTrusted('https://team.brand.org/terms')).toBe(true);
  expect(isTrusted('https://x.team.brand.org/terms')).toBe(false);
});
