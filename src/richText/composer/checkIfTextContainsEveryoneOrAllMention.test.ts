/*
 * Checks which texts count as a mention of everyone: the word must stand alone behind its "@", in
 * capitals or not, in plain text or in markup.
 */
import { checkIfTextContainsEveryoneOrAllMention } from './checkIfTextContainsEveryoneOrAllMention';

test.each([
  ['@all', true],
  ['Hi @Everyone.', true],
  ['<div>a&nbsp;@ALL-hands</div>', true],
  ['<mention sgid="1" name="All Smith">@All Smith</mention>', true],
  ['ana@all.org', false],
  ['é@all', false],
  ['_@all', false],
  ['@allison', false],
  ['@all_', false],
  ['@everyone2', false],
  ['all, everyone', false],
])('%s notifies everyone: %s', (text, expected) => {
  expect(checkIfTextContainsEveryoneOrAllMention(text)).toBe(expected);
});
