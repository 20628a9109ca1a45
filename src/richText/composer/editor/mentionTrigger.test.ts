/*
 * Feeds series of input events through followInput, starting from noTrigger, and checks the text
 * that has been collected at the end. Typed letters come one by one, while composed input brings
 * the word so far each time.
 */
import { followInput, noTrigger } from './mentionTrigger';

const typed = (...letters: string[]) => letters.map((data) => ({ inputType: 'insertText', data }));
const composed = (...words: string[]) =>
  words.map((data) => ({ inputType: 'insertCompositionText', data }));
const deleted = { inputType: 'deleteContentBackward', data: null };

// Deleting the character does not end the following: "@" becomes "", a second deletion leaves it
// empty, and "h" is then collected alone.
test.each([
  ['letters behind the character', [...typed('a', '@', 'j', 'o')], '@jo'],
  ['a word that the keyboard keeps open', [...typed('#'), ...composed('w', 'we', 'wel')], '#wel'],
  ['a character that is composed itself', composed('@', 'j'), '@j'],
  ['nothing for one inside a longer word', composed('a@'), ''],
  ['the other character after a wrong one', typed('#', '@', 'j'), '@j'],
  ['one letter less', [...typed('@', 'j', 'o'), deleted], '@j'],
  [
    'what follows when the character is gone',
    [...typed('@'), deleted, deleted, ...typed('h')],
    'h',
  ],
  ['no line breaks', [...typed('@'), { inputType: 'insertParagraph', data: null }], '@'],
])('it collects %s', (_case, inputs, text) => {
  expect(inputs.reduce(followInput, noTrigger).text).toBe(text);
});
