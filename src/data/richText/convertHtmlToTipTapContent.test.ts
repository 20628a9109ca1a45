import { convertTipTapContentToHtml } from '@/richText/document/convertTipTapContentToHtml';

import {
  convertHtmlToShownContent,
  convertHtmlToTipTapContent,
} from './convertHtmlToTipTapContent';
import type { TipTapMark, TipTapNode } from './records';

const text = (value: string, ...marks: string[]): TipTapNode => ({
  type: 'text',
  text: value,
  ...(marks.length > 0 && { marks: marks.map((type) => ({ type })) }),
});
const linkTo = (href: string): TipTapMark => ({
  type: 'link',
  attrs: { href, target: '_blank', rel: 'noopener noreferrer nofollow', class: null },
});
const paragraph = (...content: TipTapNode[]) =>
  content.length > 0 ? { type: 'paragraph', content } : { type: 'paragraph' };
const BREAK = text('\n');

test.each<[string, string, TipTapNode[]]>([
  ['nothing', '', [paragraph(text(' '))]],
  ['plain text', 'hello', [paragraph(text('hello'))]],
  ['plain text with a break', 'a<br/>b', [paragraph(text('a'), BREAK, text('b'))]],
  [
    'lines',
    '<div>a <b>b</b></div><div><br></div><div>c</div>',
    [paragraph(text('a '), text('b', 'bold')), paragraph(), paragraph(text('c'))],
  ],
  [
    'marks from the outside in',
    '<div><i><b><em>x</em></b></i></div>',
    [paragraph(text('x', 'italic', 'bold'))],
  ],
  [
    'entities',
    '<div>a&nbsp;b &amp; c &amp;lt; &lt;b&gt;</div>',
    [paragraph(text('a b & c &lt; <b>'))],
  ],
  [
    'a typed chip stays text',
    '<div>&lt;mention sgid="x"&gt;</div>',
    [paragraph(text('<mention sgid="x">'))],
  ],
  [
    'a link, never formatted',
    '<div><b>go <a href="kovalo.org?a=1&amp;b=2"><i>here</i></a></b></div>',
    [
      paragraph(text('go ', 'bold'), {
        type: 'text',
        text: 'here',
        marks: [linkTo('https://kovalo.org?a=1&b=2')],
      }),
    ],
  ],
  [
    'anchors that lead nowhere keep their text',
    '<div><a href="/x">a</a><a><b>b</b></a></div>',
    [paragraph(text('a'), text('b', 'bold'))],
  ],
  [
    'chips',
    '<div><mention sgid="m" name="Mia">@Mia</mention>&nbsp;<entity sgid="e">x</entity></div>',
    [
      paragraph({ type: 'mention', attrs: { sgid: 'm' } }, text(' '), {
        type: 'entity',
        attrs: { sgid: 'e' },
      }),
    ],
  ],
  [
    'code, and a break between pasted elements',
    '<pre><code>a\n  b</code></pre><div><b>c</b>\n<i>d</i></div>',
    [
      paragraph(text('a'), BREAK, text('  b')),
      paragraph(text('c', 'bold'), text(' '), text('d', 'italic')),
    ],
  ],
  ['a chip of nobody', '<div><mention sgid="">@Mia</mention></div>', [paragraph(text('@Mia'))]],
  [
    'text beside the lines',
    'a <b>b</b><div>c</div>\n<div>d</div>e',
    [
      paragraph(text('a '), text('b', 'bold')),
      paragraph(text('c')),
      paragraph(text('d')),
      paragraph(text('e')),
    ],
  ],
  ['text behind a break', '<div><br>a</div>', [paragraph(BREAK, text('a'))]],
  [
    'lines inside a line keep apart',
    '<ul>\n<li><p>a</p></li>\n<li>b<div><br></div></li></ul><div>c<div>d</div><span>e</span></div>',
    [
      paragraph(text('a'), BREAK, text('b'), BREAK, BREAK),
      paragraph(text('c'), BREAK, text('d'), BREAK, text('e')),
    ],
  ],
])('%s', (_, html, content) => {
  expect(convertHtmlToTipTapContent(html)).toEqual({ type: 'doc', content });
});

describe('a sent message in the editor', () => {
  const CHIP = 'color: #4262F0; font-weight: bold; background-color: #f2f4fd; padding: 0 0.25rem;';

  test('texts, chips and blocks', () => {
    const contents: TipTapNode[] = [
      paragraph(text('Hi '), text('<there>', 'bold'), {
        type: 'mention',
        attrs: { sgid: 'm' },
        kovalo_ios_fallback_text: '@Mia',
      }),
      { type: 'heading', content: [text('h')] },
      { type: 'codeBlock', content: [text('c')] },
      { type: 'orderedList', attrs: { start: 2 }, content: [{ type: 'listItem' }] },
      { type: 'entity', attrs: { sgid: 'e' }, kovalo_ios_fallback_text: 'Lesson' },
      { type: 'image', attrs: { url: '/a' } },
    ];
    const html = convertTipTapContentToHtml({ contents }).replace(/mention-\d+/, 'mention-1');
    expect(html).toBe(
      `<p>Hi <b>&lt;there&gt;</b><mention id="mention-1" sgid="m" name="@Mia" style="${CHIP}">@Mia</mention>&nbsp;</p>` +
        '<h1>h</h1><pre><code>c</code></pre><ol><li></li></ol>' +
        `<entity id="entity-e" name="Lesson" sgid="e" style="${CHIP} align-items: center; display: inline-flex; border-radius: 0.25rem;">Lesson</entity>` +
        '<img src="/a" alt="" />',
    );
  });

  test('what is sent back is what was loaded', () => {
    const { content } = convertHtmlToTipTapContent(
      '<div>1 &lt; 2 &amp;amp;<br>x</div><div><br></div><div><mention sgid="m">@Mia</mention>&nbsp;</div>' +
        '<div><mention sgid="m">@Mia</mention>, hi</div>' +
        '<div><i><b>a</b></i> <u>b</u> <strike>c</strike> <a href="https://x.org/plan">the plan</a></div>' +
        '<div>See <a href="https://x.org">x.org</a>.</div>',
    );
    const html = convertTipTapContentToHtml({ contents: content });
    expect(convertHtmlToTipTapContent(html).content).toEqual(content);
  });

  test('what is still on its way can be edited again with its chips', () => {
    const { content } = convertHtmlToShownContent(
      '<div><mention sgid="m">@Mia</mention> <entity sgid="e"><svg></svg>&nbsp;Lesson</entity></div>',
    );
    const html = convertTipTapContentToHtml({ contents: content });
    expect(html).toMatch(/>@Mia<\/mention> <entity [^>]*>Lesson</);
  });
});
