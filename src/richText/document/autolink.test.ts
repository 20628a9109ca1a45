import {
  emailRegex,
  getTextWithEmailAnchorTags,
  linkTextsOfHtml,
  mapTextToAnchorTags,
} from './autolink';

const anchor = (text: string, href = `https://${text}`) =>
  `<a href="${href}" target="_blank">${text}</a>`;
const mail = (address: string) => `<a href="mailto:${address}">${address}</a>`;

test.each([
  ['go to www.kiln.org now', `go to ${anchor('www.kiln.org')} now`],
  ['HTTPS://Kiln.org', anchor('HTTPS://Kiln.org', 'HTTPS://Kiln.org')],
  ['(see https://kiln.org/a)', `(see ${anchor('https://kiln.org/a', 'https://kiln.org/a')})`],
  ['kiln.org/a_(b)', anchor('kiln.org/a_(b)')],
  ['(kiln.org) [kiln.org]', `(${anchor('kiln.org')}) [${anchor('kiln.org')}]`],
  ['at kiln.org.', 'at kiln.org.'],
  ['at kiln.org/a.', `at ${anchor('kiln.org/a.')}`],
  ['kiln.org:8080 kiln.notatld', 'kiln.org:8080 kiln.notatld'],
  ['version 1.2.3 or 999.1.1.1', 'version 1.2.3 or 999.1.1.1'],
  ['192.168.0.1', anchor('192.168.0.1')],
  ['first.last@kiln.org', mail('first.last@kiln.org')],
  ['a@b@kiln.org, me@kiln', `a@${mail('b@kiln.org')}, me@kiln`],
  ['kiln.org/?to=me@kiln.org', anchor('kiln.org/?to=me@kiln.org')],
  [
    'kiln.org/"onclick="alert(1)',
    anchor('kiln.org/"onclick="alert(1)', 'https://kiln.org/&quot;onclick=&quot;alert(1)'),
  ],
  ['plain text, 3.5 and more...', 'plain text, 3.5 and more...'],
])('%s', (text, html) => {
  expect(mapTextToAnchorTags(text)).toBe(html);
});

test.each([
  [
    '<div>kiln.org/a?b=1&amp;c=2<br>me@kiln.org</div>',
    `<div>${anchor('kiln.org/a?b=1&amp;c=2')}<br>${mail('me@kiln.org')}</div>`,
  ],
  [
    '<a href="x"><b>kiln.org</b></a> kiln.org',
    `<a href="x"><b>kiln.org</b></a> ${anchor('kiln.org')}`,
  ],
  [
    '<img src="kiln.org/a"> <abbr>kiln.org</abbr>',
    `<img src="kiln.org/a"> <abbr>${anchor('kiln.org')}</abbr>`,
  ],
])('the texts of %s', (html, linked) => {
  expect(linkTextsOfHtml(html)).toBe(linked);
});

test('finds the e-mail addresses that the pattern describes', () => {
  const letters = ['a', 'b.', '@', '.', '-', '1', ' ', 'com', '%', 'é', '.org'];
  let seed = 7;
  const next = () => (seed = (seed * 48271) % 2147483647);
  for (let round = 0; round < 5000; round += 1) {
    const text = Array.from({ length: 12 }, () => letters[next() % letters.length]).join('');
    expect(getTextWithEmailAnchorTags(text)).toBe(text.replace(emailRegex, mail));
  }
});

test.each([
  ['letters', 'a'],
  ['labels', 'a.'],
  ['at signs', 'a@'],
  ['open brackets', '(a.b!'],
  ['addresses', 'a.org '],
  ['dots behind an at sign', '.1'],
])('takes time in proportion to the text: %s', (_, part) => {
  const text = `x@${part.repeat(100_000 / part.length)}!`;
  // Work, not time: other tests run beside this one.
  const start = process.cpuUsage();
  mapTextToAnchorTags(text);
  expect(process.cpuUsage(start).user / 1000).toBeLessThan(3000);
});
