/*
 * Tests the helpers that take addresses apart or extend them, and the checks for top-level domains
 * and IP addresses.
 */
import {
  addQueryParam,
  getLinkWithProtocol,
  getPathFromUrl,
  removeDomainFromUrl,
} from './urlParts';
import { hasValidIpUrl, hasValidTLD } from './validHosts';

// Both path readers keep the query, but only removeDomainFromUrl keeps the fragment. An upper-case
// scheme gives no path, and a javascript address gets https put in front like a bare host.
test.each([
  [getPathFromUrl, 'https://host:8080/a/b?c=1#f', '/a/b?c=1'],
  [getPathFromUrl, 'HTTPS://host/a', ''],
  [removeDomainFromUrl, 'https://host/a?next=https://other/b#c', '/a?next=https://other/b#c'],
  [removeDomainFromUrl, 'https://host', ''],
  [getLinkWithProtocol, 'httpbin.org/a', 'https://httpbin.org/a'],
  [getLinkWithProtocol, 'mailto:a@b.org', 'mailto:a@b.org'],
  [getLinkWithProtocol, 'javascript:alert(1)', 'https://javascript:alert(1)'],
])('%p of %s', (read, url, expected) => {
  expect(read(url)).toBe(expected);
});

test('adds an encoded parameter to an address with or without a query', () => {
  // Name and value are both encoded, so an & inside the value can't begin another parameter.
  expect(addQueryParam('https://a.org', 'to ken', 'a&b=c')).toBe(
    'https://a.org?to%20ken=a%26b%3Dc',
  );
  expect(addQueryParam('https://a.org?x=1', 'y', '2')).toBe('https://a.org?x=1&y=2');
  expect(addQueryParam('', 'y', '2')).toBe('');
});

test('knows top-level domains and IP addresses', () => {
  // Letter case doesn't matter, but a port or a missing dot makes the check fail.
  expect(
    ['a.org', 'a.COMMUNITY', 'a.ck', 'a.notatld', 'org', 'a.org:80', 'a.c0m'].map(hasValidTLD),
  ).toEqual([true, true, true, false, false, false, false]);
  // The same IP address passes behind https and fails without a scheme.
  expect(
    ['https://10.0.0.1/a', 'http://[::1]:80', 'https://a.org', '10.0.0.1', 'https://'].map(
      hasValidIpUrl,
    ),
  ).toEqual([true, true, false, false, false]);
});
