import { findTyped } from './findTyped';
import { schema } from './schema';

const { doc, line, br } = schema.nodes;
const ann = schema.text('@Ann', [schema.marks.mention!.create({ name: 'Ann', sgid: '1' })]);
const text = doc!.create(null, [
  line!.create(null, [schema.text('me@kovalo.org or '), ann, schema.text(' or @')]),
  line!.create(null, [schema.text('@'), br!.create(), schema.text('@be, @be')]),
]);

test.each([
  ['the one at the cursor', '@', 27, 26],
  ['the last one before a cursor that has moved on', '@', 24, 3],
  ['the first one behind a cursor that has moved away', '@be', 2, 31],
  ['one behind a line break', '@be', 34, 31],
  ['the later of two', '@be', 39, 36],
  ['none', '@x', 39, undefined],
  ['none in the name of a member', '@An', 39, undefined],
])('of several places %s is found', (_case, typed, cursor, from) => {
  expect(findTyped(text, typed, cursor)?.from).toBe(from);
});
