import { addQueryParam, getLinkWithProtocol, removeDomainFromUrl } from './urlParts';
import { hasValidTLD, isIpv4 } from './validHosts';

test.each([
  [removeDomainFromUrl, 'https://host/a?next=https://other/b#c', '/a?next=https://other/b#c'],
  [removeDomainFromUrl, 'https://host', ''],
  [getLinkWithProtocol, 'httpbin.org/a', 'https://httpbin.org/a'],
  [getLinkWithProtocol, 'mailto:a@b.org', 'mailto:a@b.org'],
  [getLinkWithProtocol, 'javascript:alert(1)', 'https://javascript:alert(1)'],
])('%p of %s', (read, url, expected) => {
  expect(read(url)).toBe(expected);
});

test('adds an encoded parameter to an address with or without a query', () => {
  expect(addQueryParam('https://a.org', 'to ken', 'a&b=c')).toBe(
    'https://a.org?to%20ken=a%26b%3Dc',
  );
  expect(addQueryParam('https://a.org?x=1', 'y', '2')).toBe('https://a.org?x=1&y=2');
  expect(addQueryParam('', 'y', '2')).toBe('');
});

test('knows top-level domains and IP addresses', () => {
  expect(
    ['a.org', 'a.COMMUNITY', 'a.ck', 'a.notatld', 'org', 'a.org:80', 'a.c0m'].map(hasValidTLD),
  ).toEqual([true, true, true, false, false, false, false]);
  expect(['10.0.0.1', '10.0.0.256', '10.0.0', 'a.org'].map(isIpv4)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});
