import { lightTheme } from '@/components/theme/theme';
import { getBodyAsHTML } from '@/richText/document/getBodyAsHTML';

import { readPlainMessage } from './PlainMessage';

const read = (text: string, marks?: { type: string }[]) => {
  const content = [{ type: 'paragraph', content: [{ type: 'text', text, marks }] }];
  const tipTapContent = { body: { type: 'doc' as const, content } };
  return readPlainMessage(getBodyAsHTML({ tipTapContent, isMessaging: true, theme: lightTheme }));
};

test.each(['Kettle’s on', 'a < b && "c" > &amp;', '<b>not bold</b>', '👍'])(
  'the message %j is plain',
  (text) => expect(read(text)).toBe(text),
);

test.each([
  ['see kovalo.org', []],
  ['ana@kovalo.org', []],
  ['two  blanks', []],
  [' blank ', []],
  ['loud', [{ type: 'bold' }]],
])('the message %j needs the renderer', (text, marks) => {
  expect(read(text, marks)).toBeUndefined();
});
