/*
 * Checks with tables of input and expected HTML how highlights are made bold, shortened and
 * stripped of tags.
 */
import {
  boldCapitalRuns,
  getBodyText,
  replaceMarksWithStrongTags,
  transformSearchTextInBoldHtml,
} from './highlights';

/**
 * Four emoji and three joiners, 11 UTF-16 units that count as one character.
 */
const family = '👨‍👩‍👧‍👦';

// Up to 65 characters stay whole; beyond that 62 remain, plus three dots. The opening strong tag
// takes 8 of the 62, which leaves 54 letters.
test.each([
  ['a'.repeat(65), 'a'.repeat(65)],
  ['a'.repeat(66), `${'a'.repeat(62)}...`],
  [family.repeat(65), family.repeat(65)],
  [family.repeat(66), `${family.repeat(62)}...`],
  ['🇧🇷'.repeat(66), `${'🇧🇷'.repeat(62)}...`],
  ['e\u0301👍🏽'.repeat(40), `${'e\u0301👍🏽'.repeat(31)}...`],
  [`<mark>${'a'.repeat(60)}</mark>`, `<strong>${'a'.repeat(54)}...`],
  ['<mark>a</mark> b <mark>c</mark>', '<strong>a</strong> b <strong>c</strong>'],
  [null, ''],
  [{ a: 1 } as never, ''],
])('marks of %s', (text, html) => {
  expect(replaceMarksWithStrongTags(text)).toBe(html);
});

// Characters special to a pattern or a replacement must be taken literally, so "a.b" must not
// match "a1b".
test.each([
  ['ana', 'Ana & Juana', '<strong>Ana</strong> & Ju<strong>ana</strong>'],
  ['a.b', 'a1b a.b', 'a1b <strong>a.b</strong>'],
  ['.', 'a.', 'a<strong>.</strong>'],
  ['$&(\\', 'x $&(\\', 'x <strong>$&(\\</strong>'],
  ['שלום', 'אמר שלום', 'אמר <strong>שלום</strong>'],
  ['', 'Ana', 'Ana'],
  ['ana', undefined, ''],
])('"%s" in "%s"', (searchText, text, html) => {
  expect(transformSearchTextInBoldHtml(searchText, text)).toBe(html);
});

// A single capital stays plain, and so do capitals outside A to Z.
test.each([
  ['AI for A team, AI', '<strong>AI</strong> for A team, <strong>AI</strong>'],
  ['ÉÉ', 'ÉÉ'],
  ['', 'Untitled'],
])('capitals of "%s"', (text, html) => {
  expect(boldCapitalRuns(text)).toBe(html);
});

test.each([
  ['<div>One<br>two &lt;3</div>\n<p class="a">three</p>', 'One two &lt;3 three'],
  ['a <b c', 'a <b c'],
  [null, ''],
])('the text of the body %s', (body, text) => {
  expect(getBodyText(body)).toBe(text);
});
