/*
 * Checks how an escaped list of marks is read and how marks become a text type and a decoration.
 * The cases fix where order matters: the last mark with a type decides, while bold with italic or
 * underline with strike work in either order.
 */
import { lightTheme } from '@/components/theme/theme';

import {
  decodeLegacyEscapes,
  getPropsBasedOnMarks,
  getStyleBasedOnMarks,
  readMarks,
} from './markedText';

const marks = (...types: string[]) => types.map((type) => ({ type }));

// Two escapes that form a surrogate pair join into one emoji, and a "%" without enough hex digits
// stays as it is.
test.each([
  ['%u00e9t%E9 100%', 'été 100%'],
  ['%uD83D%uDE00 %u12 %zz', '😀 %u12 %zz'],
])('escapes of %s', (text, decoded) => {
  expect(decodeLegacyEscapes(text)).toBe(decoded);
});

test.each([
  [marks('bold', 'link'), 'link'],
  [marks('link', 'bold'), 'body-bold'],
  [marks('italic', 'underline', 'bold'), 'body-bold-italic'],
  [marks('strike'), undefined],
])('text type of %j', (given, type) => {
  expect(getPropsBasedOnMarks(given).type).toBe(type);
});

test('both lines show in either order', () => {
  for (const given of [marks('underline', 'strike'), marks('strike', 'underline')]) {
    expect(getStyleBasedOnMarks(given, lightTheme).textDecorationLine).toBe(
      'underline line-through',
    );
  }
});

test('marks that cannot be read leave plain text', () => {
  expect(readMarks('%5B%7B%22type%22%3A%22bold%22%7D%5D')).toEqual(marks('bold'));
  expect([readMarks('{'), readMarks('null'), readMarks('[null]'), readMarks(undefined)]).toEqual([
    [],
    [],
    [],
    [],
  ]);
});
