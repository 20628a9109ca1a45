/*
 * Checks the wrapping of bare addresses, the finding of them and the rewriting of community links.
 * The finder is compared on generated texts with a regular expression that describes its result,
 * and the wrapping and rewriting are run on long inputs to see that their cost stays bounded.
 */
import { appConfig } from '@/config/appConfig';

import {
  getUrlsWithoutAnchorFromHtml,
  replaceHtmlWithKovaloLinks,
  replaceUrlsWithAnchorTagOnHtml,
} from './htmlLinks';

const anchor = (url: string) => `<a href="${url}">${url}</a>`;

// The $& and $1 must survive as typed, which a plain replacement string would not allow. An
// address with an anchor behind it on the same line stays bare, while the one after the line break
// is wrapped.
test.each([
  ['see www.kiln.org/a?b=1 now', `see ${anchor('www.kiln.org/a?b=1')} now`],
  [
    '<p>https://kiln.org</p>kiln.org/$&/$1',
    `<p>${anchor('https://kiln.org')}</p>${anchor('kiln.org/')}$&/$1`,
  ],
  ['<a href="https://kiln.org">kiln.org</a>', '<a href="https://kiln.org">kiln.org</a>'],
  ['<a href="/x">\nkiln.org\n</a>', '<a href="/x">\nkiln.org\n</a>'],
  ['<img src="https://kiln.org/a.png">', '<img src="https://kiln.org/a.png">'],
  ['<video poster="kiln.org/a.mp4">', '<video poster="kiln.org/a.mp4">'],
  ['<abbr title="kiln.org">kiln.org</abbr>', `<abbr title="kiln.org">${anchor('kiln.org')}</abbr>`],
  ['kiln.org <a href="/x">x</a>\nkiln.org', `kiln.org <a href="/x">x</a>\n${anchor('kiln.org')}`],
  ['no address. At all', 'no address. At all'],
])('wraps bare addresses: %s', (html, linked) => {
  expect(replaceUrlsWithAnchorTagOnHtml(html)).toBe(linked);
});

test('finds the addresses that this pattern describes', () => {
  const pattern =
    /(?:https?:\/\/)?(?:www\.)?[\w./-]*\.[a-z]{2,3}\/?[\w/?=&#-]*(?!.*(?:a>|href=|src=))(?!["'])/gi;
  // Joined at random, these fragments form split schemes, doubled dots and quotes right behind an
  // address.
  const parts = [
    'a',
    'b.',
    '.co',
    '.',
    'http',
    's://',
    '/',
    '?',
    '"',
    'a>',
    'src=',
    '\n',
    ' ',
    '-',
  ];
  // The fixed seed gives the same 5000 texts on each run, so a failure can be repeated.
  let seed = 11;
  const next = () => (seed = (seed * 48271) % 2147483647);
  for (let round = 0; round < 5000; round += 1) {
    const html = Array.from({ length: 12 }, () => parts[next() % parts.length]).join('');
    expect(getUrlsWithoutAnchorFromHtml(html)).toEqual(html.match(pattern) ?? []);
  }
});

test.each(['a', 'a.', 'a.co ', '/', 'a.co"', '<a ', '<a href="a.co">a.co</a>', "href='"])(
  'takes time in proportion to the text: %s',
  (part) => {
    const html = part.repeat(100_000 / part.length);
    // Work, not time: other tests run beside this one.
    const start = process.cpuUsage();
    replaceHtmlWithKovaloLinks(replaceUrlsWithAnchorTagOnHtml(html));
    // cpuUsage counts microseconds, so this allows 2000 milliseconds.
    expect(process.cpuUsage(start).user / 1000).toBeLessThan(2000);
  },
);

test('writes links into the communities with double quotes, or as links into the app', () => {
  const html = `<a href='https://a.kovalo.example/c/x?a="b"&$&'>1</a> <a href='https://kiln.org/'>2</a>`;
  // The single-quoted address contains double quotes, so they must be escaped once the attribute
  // is written with double quotes; the foreign link keeps its single quotes.
  expect(replaceHtmlWithKovaloLinks(html)).toBe(
    `<a href="https://a.kovalo.example/c/x?a=&quot;b&quot;&$&">1</a> <a href='https://kiln.org/'>2</a>`,
  );
  expect(replaceHtmlWithKovaloLinks(html, { ...appConfig, scheme: '' }, true)).toContain(
    '"kovalo://c/x?a=&quot;b&quot;&$&"',
  );
});
