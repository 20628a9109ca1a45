import { appConfig } from '@/config/appConfig';

import { replaceHtmlWithKovaloLinks } from './htmlLinks';

test.each(['a.co"', '<a ', '<a href="a.co">a.co</a>', "href='"])(
  'takes time in proportion to the text: %s',
  (part) => {
    const html = part.repeat(100_000 / part.length);
    // Work, not time: other tests run beside this one.
    const start = process.cpuUsage();
    replaceHtmlWithKovaloLinks(html);
    expect(process.cpuUsage(start).user / 1000).toBeLessThan(2000);
  },
);

test('writes links into the communities with double quotes, or as links into the app', () => {
  const html = `<a href='https://a.kovalo.example/c/x?a="b"&$&'>1</a> <a href='https://kiln.org/'>2</a>`;
  expect(replaceHtmlWithKovaloLinks(html)).toBe(
    `<a href="https://a.kovalo.example/c/x?a=&quot;b&quot;&$&">1</a> <a href='https://kiln.org/'>2</a>`,
  );
  expect(replaceHtmlWithKovaloLinks(html, { ...appConfig, scheme: '' }, true)).toContain(
    '"kovalo://c/x?a=&quot;b&quot;&$&"',
  );
});
