import { parseAnswer } from './parseAnswer';

test.each([
  [
    'empty entries leave every list',
    { records: [null, { tags: [null, 'a'] }, null] },
    { records: [{ tags: ['a'] }] },
  ],
  ['a field without a value stays', { name: null, tags: [[null]] }, { name: null, tags: [[]] }],
  [
    'what is paired with marks in a text keeps its place',
    { attachments_array: [null, { id: 1 }] },
    { attachments_array: [null, { id: 1 }] },
  ],
])('%s', (_, answer, result) => {
  expect(parseAnswer(JSON.stringify(answer), 'An answer')).toEqual(result);
});
