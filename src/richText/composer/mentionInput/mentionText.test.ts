import { applyTyping, findMentionWord, getShownPieces, insertMention } from './mentionText';

const ANN = '{@}[Ann Lee](42)';

test.each([
  // Before and behind a mention, also where a letter or a line break is doubled.
  [`Hi ${ANN}`, 'Hi @Ann Lee!', `Hi ${ANN}!`],
  [`Hi ${ANN}`, 'Hi @Ann Leee', `Hi ${ANN}e`],
  [ANN, '@@Ann Lee', `@${ANN}`],
  [`\n${ANN}\n`, '\n\n@Ann Lee\n', `\n\n${ANN}\n`],
  [`Hi ${ANN}, hi`, 'hi', 'hi'],
  // A mention that was touched says what is left of it.
  [ANN, '@Ann Le', '@Ann Le'],
  [`a ${ANN} b`, 'a @Ann or Lee b', 'a @Ann or Lee b'],
  [`${ANN} and ${ANN}`, '@Ann Lee and @Ann L', `${ANN} and @Ann L`],
  [`${ANN} and ${ANN}`, '@Ann Lee', ANN],
  [ANN, '', ''],
  ['a <b', 'a <b c', 'a <b c'],
])('%j, shown as %j, is kept as %j', (text, typed, kept) => {
  expect(applyTyping(text, typed)).toBe(kept);
});

test.each([
  ['Hi @an', 6, 'an'],
  ['Hi @an', 5, 'a'],
  ['Hi @an and', 10, ''],
  ['Hi @', 4, ''],
  ['ana@kovalo', 10, ''],
  ['(@an', 4, 'an'],
  [`${ANN} @be`, 12, 'be'],
  // The name of a mention looks for nobody.
  ['{@}[Ann](42)', 4, ''],
])('in %j with the cursor at %i, %j is looked for', (text, cursor, word) => {
  expect(findMentionWord(text, cursor)).toBe(word);
});

test.each([
  ['@be', '{@}[Ben](7) '],
  ['@be\nmore', '{@}[Ben](7) \nmore'],
  ['@be, and', '{@}[Ben](7), and'],
  ['@be and', '{@}[Ben](7) and'],
])('in %j a chosen member takes the place of the word that was typed', (typed, expected) => {
  const text = insertMention(`${ANN} ${typed}`, 12, { name: 'Ben', id: '7' });
  expect(text).toBe(`${ANN} ${expected}`);
  expect(getShownPieces(text)[2]).toEqual({ text: '@Ben', isHighlighted: true });
});
