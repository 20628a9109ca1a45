import type { TipTapNode } from '@/data/richText/records';

import { keepFormat } from './keepFormat';
import type { ChatRoomMessage } from './records';

const block = (type: string, ...content: (TipTapNode | string)[]): TipTapNode => ({
  type,
  content: content.map((node) => (typeof node === 'string' ? { type: 'text', text: node } : node)),
});
const p = (...content: (TipTapNode | string)[]) => block('paragraph', ...content);
const list = (...lines: string[]) =>
  block('bulletList', ...lines.map((line) => block('listItem', p(line))));
const RULE = { type: 'horizontalRule' };
const FILM = { type: 'embed', attrs: { sgid: 'f' } };
const CODE = { type: 'text', text: 'c', marks: [{ type: 'code' }] };
const MIA = { type: 'mention', attrs: { sgid: 'm' }, kovalo_ios_fallback_text: '@Mia' };

const MENTION = '<mention sgid="m">@Mia</mention>&nbsp;';

const write = (lines: string) => `<div>${lines.replaceAll('|', '</div><div>')}</div>`;

test.each<[string, TipTapNode[], string, string, TipTapNode[]]>([
  [
    'a letter',
    [block('heading', 'h'), RULE, list('a', 'b'), FILM, p(CODE, { type: 'hardBreak' }, MIA)],
    `h|a|b|c<br>${MENTION}`,
    `h|a|b!|c<br>${MENTION}`,
    [block('heading', 'h'), RULE, list('a', 'b!'), FILM, p(CODE, { type: 'hardBreak' }, MIA)],
  ],
  ['code', [block('codeBlock', 'a\nb')], 'a<br>b', 'a<br>bc', [block('codeBlock', 'a\nbc')]],
  ['code with a mention', [block('codeBlock', 'a')], 'a', `a${MENTION}`, [p('a', MIA, ' ')]],
  ['a line on top', [list('a', 'b')], 'a|b', 'c|a|b', [p('c'), list('a', 'b')]],
  ['a line between', [list('a'), p('b')], 'a|b', 'a|c|b', [list('a'), p('c'), p('b')]],
  [
    'a line less in one of two lists',
    [list('a', 'b'), FILM, list('c', 'd'), RULE, p('e')],
    'a|b|c|d|e',
    'a|b|d|e',
    [list('a', 'b'), FILM, p('d'), RULE, p('e')],
  ],
  ['a moved line', [p('a'), list('b', 'c')], 'a|b|c', 'b|c|a', [p('b'), p('c'), p('a')]],
  ['what the editor shows otherwise', [FILM, list('a', 'b')], 'a b', 'a b!', [p('a b!'), FILM]],
])('%s', (_, content, shown, text, expected) => {
  const message = { rich_text_body: { body: { type: 'doc', content } } } as ChatRoomMessage;
  const edits = { message, text: '', shown: write(shown) };
  expect(keepFormat({ text: write(text), edits }).content).toEqual(expected);
});
