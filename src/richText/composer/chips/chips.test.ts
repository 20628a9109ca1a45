/*
 * Checks the way of a chip through the editor's markup: it is built from a name, found again once
 * its text was edited, and turned back into the character that it began with. Most cases parse the
 * markup into a tree first, as the functions for edited chips work on trees, and two small text
 * helpers are tested at the end.
 */
import { removeHtmlTags } from '@/data/richText/editorText';

import { getEntityElementForRichTextInput, getMentionElementForRichTextInput } from './chips';
import {
  findMentions,
  getMentionIndexModified,
  isSameChip,
  removeMentionAtIndexInHtml,
} from './editedChips';
import { isElement, parseHtml } from './htmlTree';
import { findCursorPositionBeforeFirstExcludedMention } from './plainText';

const mention = (name: string, key = '7') =>
  getMentionElementForRichTextInput({ name, sgid: `s-${key}`, randomMentionKey: key });
const entity = (name: string, type: string) =>
  getEntityElementForRichTextInput({ name, sgid: 'e1', type, randomKey: '8' });

test('a mention says whom it means', () => {
  expect(mention('Ann')).toBe(
    '<mention id="mention-7" sgid="s-7" name="Ann" style="color: #4262F0; font-weight: bold; ' +
      'background-color: #f2f4fd; padding: 0 0.25rem;">@Ann</mention>&nbsp;',
  );
});

test('an item is one icon and its name', () => {
  const [chip] = parseHtml(entity('Glazing', 'lesson'));
  expect(chip).toMatchObject({
    tagName: 'entity',
    attributes: [
      { key: 'id', value: 'entity-8' },
      { key: 'name', value: 'Glazing' },
      { key: 'sgid', value: 'e1' },
      { key: 'style' },
    ],
    children: [{ tagName: 'svg' }, { content: '&nbsp;Glazing' }],
  });
});

test('whatever a name holds, the chip stays whole', () => {
  // The name holds a quote, tags and an entity, each of which could end the attribute or the
  // element early if it were written as it is.
  const name = '"><script>$&</mention> &amp;';
  const [line] = parseHtml(`<div>Hi ${mention(name)}</div>`);
  const chip = isElement(line) ? line.children[1] : undefined;
  // Four attributes show that the quote did not cut the name short. The name's own "&amp;" has
  // become "&amp;amp;", so it will be shown as it was typed.
  expect(chip).toMatchObject({
    attributes: { length: 4 },
    children: [{ content: '@"&gt;&lt;script&gt;$&amp;&lt;/mention&gt; &amp;amp;' }],
  });
});

describe('an edited chip', () => {
  const line = (...chips: string[]) => `<div>Hi ${chips.join(' and ')}</div>`;
  // Ann, Glazing and Bea have the positions 0, 1 and 2: counting runs on across lines and takes
  // mentions and items together.
  const before = line(mention('Ann', '1'), entity('Glazing', 'lesson')) + line(mention('Bea', '2'));

  test.each([
    ['a mention', before.replace('@Ann<', '@An<'), 0, 'mention'],
    ['an item', before.replace('Glazing</', 'Glazin</'), 1, 'entity'],
    ['the later of two', before.replace('@Ann<', '@An<').replace('@Bea<', '@Be<'), 2, 'mention'],
    ['none, when only text changed', before.replaceAll('Hi', 'Ho'), -1, ''],
    ['none, when one was deleted', line(mention('Ann', '1'), mention('Bea', '2')), -1, ''],
  ])('is found: %s', (_case, html, index, type) => {
    expect(getMentionIndexModified(parseHtml(html), parseHtml(before))).toEqual({ index, type });
  });

  test('is no other one that took its place', () => {
    const isBeaAt2 = (html: string) => isSameChip(parseHtml(html), parseHtml(before), 2);
    // The name may change while the sgid stays "s-2". Cy brings "s-3" to the same position and so
    // is another chip.
    expect(isBeaAt2(before.replace('@Bea<', '@Be<'))).toBe(true);
    expect(isBeaAt2(before.replace(mention('Bea', '2'), mention('Cy', '3')))).toBe(false);
  });

  test.each([
    [0, mention('Ann', '1'), '@&nbsp;'],
    [1, entity('Glazing', 'lesson'), '#&nbsp;'],
    [2, mention('Bea', '2'), '@&nbsp;'],
  ])('number %i becomes its first character, nothing else changes', (index, chip, character) => {
    const tree = parseHtml(before);
    // The helpers return a non-breaking space behind the chip. It lies outside the element, so it
    // is still there behind the character.
    expect(removeMentionAtIndexInHtml(tree, index)).toBe(before.replace(chip, character));
    // The given tree still has its three chips, as the removal builds a new one.
    expect(findMentions(tree)).toHaveLength(3);
  });
});

test('texts without their markup', () => {
  expect(removeHtmlTags('<div>a&NBSP;b</div>')).toBe('a b');
});

test.each([
  ['abc', '<b>abd</b>', 2],
  ['ab', 'abc', -1],
  ['abc', 'ab', 2],
])('%s and %s part at %i', (html, other, position) => {
  expect(findCursorPositionBeforeFirstExcludedMention(html, other)).toBe(position);
});
