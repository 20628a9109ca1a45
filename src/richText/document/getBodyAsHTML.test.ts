/*
 * Pins the exact display HTML that getBodyAsHTML gives for small TipTap documents. Short builders
 * make the nodes, one shared body supplies the attachments and objects they refer to by signed_id
 * or sgid, and convert joins the two under the light theme. The first block checks what stands
 * between neighbouring blocks in posts and in messages, the large table converts one node at a
 * time, and the last test compares both themes. Nearly all results are compared as whole strings,
 * so attribute order and blanks count too.
 */
import { darkTheme, lightTheme } from '@/components/theme/theme';
import type { Attachment, RichTextBody, TipTapMark, TipTapNode } from '@/data/richText/records';

import { getBodyAsHTML } from './getBodyAsHTML';

/**
 * Without marks the key is left out altogether, because spreading false adds nothing.
 */
const text = (value: string, ...marks: TipTapMark[]): TipTapNode => ({
  type: 'text',
  text: value,
  ...(marks.length > 0 && { marks }),
});
const bold = { type: 'bold' };
/**
 * The address holds an ampersand and double quotes, so the case that uses it also shows that
 * attribute values are escaped.
 */
const link = { type: 'link', attrs: { href: 'https://kovalo.org/a?b=1&c="2"' } };
const node = (type: string, content: TipTapNode[] = [], attrs = {}): TipTapNode => ({
  type,
  attrs,
  content,
});
const paragraph = (...content: TipTapNode[]) => node('paragraph', content);
const item = (...content: TipTapNode[]) => node('listItem', content);

/**
 * The signed_id doubles as the path of the url and the start of the filename, so an expected tag
 * can be traced to its record: paper gives /paper. The quotes in the filename exercise the
 * escaping of attributes. Fields in rest come last and override the defaults.
 */
const file = (signed_id: string, content_type: string, rest: Partial<Attachment> = {}) => ({
  type: 'file' as const,
  signed_id,
  content_type,
  url: `/${signed_id}`,
  filename: `${signed_id} "1"`,
  byte_size: 5,
  ...rest,
});

/**
 * Nodes carry just a key into these two collections. The picture has a size and bare has none,
 * which separates 40 by 30 from the 1 by 1 fallback. The site object fills the embed fields, while
 * form and player leave many out, and some of those appear as the text undefined in the expected
 * tags.
 */
const body: Omit<RichTextBody, 'body'> = {
  inline_attachments: [
    file('picture', 'image/png', { metadata: { width: 40, height: 30 } }),
    file('bare', 'image/gif'),
    file('film', 'video/mp4', {
      metadata: { width: 640, height: 360 },
      video_variants: { hls: '/film.m3u8' },
      image_variants: { thumbnail: '/still' },
    }),
    file('sound', 'audio/mpeg'),
    file('paper', 'application/pdf'),
    { type: 'poll', sgid: 'vote' },
  ],
  sgids_to_object_map: {
    mia: { name: 'Mia <3', public_profile_url: '/u/7' },
    lesson: { name: 'Lesson 1', url: '/l/1' },
    site: {
      kovalo_embed_url: '/e/1',
      embed_type: 'link',
      embed_provider: 'iframely',
      provider_url: 'https://a.org',
      provider_name: 'A',
      url: 'https://a.org/x',
      title: 'T',
      description: 'D',
      thumbnail_url: '/t',
      width: 10,
      height: 20,
    },
    form: { kovalo_embed_url: '/e/2', embed_type: 'rich', provider_name: 'Typeform' },
    player: { kovalo_embed_url: '/e/3', embed_type: 'video', height: 9, width: 16 },
  },
};

/**
 * Blank lines follow isMessaging unless the third argument says otherwise, the same default
 * getBodyAsHTML has. Passing false and true gives the spacing of a post with its blank lines kept.
 */
const convert = (content: TipTapNode[], isMessaging = false, hasBlankLines = isMessaging) =>
  getBodyAsHTML({
    tipTapContent: { ...body, body: { type: 'doc', content } },
    isMessaging,
    hasBlankLines,
    theme: lightTheme,
  });

const mention = (sgid: string): TipTapNode => ({
  type: 'mention',
  attrs: { sgid },
  kovalo_ios_fallback_text: '@Mia',
});
const picture = node('image', [], { signed_id: 'picture' });
/**
 * At the top level renderBlock asks for the type attribute; a picture inside a list item is
 * written without it, hence the second constant.
 */
const PICTURE = '<img width="40" height="30" src="/picture" type="image/png" />';
const NESTED_PICTURE = '<img width="40" height="30" src="/picture" />';

describe('blocks and the space between them', () => {
  const a = paragraph(text('A'));
  const b = paragraph(text('B'));
  const empty = paragraph();
  const A = '<span>A</span>';
  const B = '<span>B</span>';
  // Three heights to tell apart: 12px parts two blocks in a post, 10px follows media in either
  // mode, and 16px is a blank line that was kept.
  const wide = '<div style="height: 12px;"></div>';
  const media = '<div style="height: 10px;"></div>';
  const line = '<div style="height: 16px;"></div>';

  // Each row gives the content, then the result for posts and the result for messages. A last
  // empty paragraph in a post yields an empty piece that still counts, so A keeps its 12px spacer;
  // a heading without text yields no piece at all, so A becomes the last one and gets none.
  test.each<[string, TipTapNode[], string, string]>([
    ['two paragraphs', [a, b], A + wide + B, `${A}<div></div>${B}`],
    ['a blank line between', [a, empty, b], A + wide + B, `${A}<div></div>${line}<div></div>${B}`],
    ['a blank line at the end', [a, empty], A + wide, `${A}<div></div>${line}`],
    ['a picture', [picture, a], PICTURE + media + A, PICTURE + media + A],
    ['a picture at the end', [a, picture], A + wide + PICTURE, `${A}<div></div>${PICTURE}`],
    ['a heading without text has no place', [a, node('heading')], A, A],
    [
      'a list that holds a picture',
      [node('bulletList', [item(picture)]), a],
      `<ul><li style="">${NESTED_PICTURE}</li></ul>${media}${A}`,
      `<ul><li style="">${NESTED_PICTURE}</li></ul>${media}${A}`,
    ],
  ])('%s', (_, content, inPosts, inMessages) => {
    expect(convert(content)).toBe(inPosts);
    expect(convert(content, true)).toBe(inMessages);
  });
});

test('a comment keeps the lines that were left blank', () => {
  const lines = [paragraph(text('A')), paragraph(), paragraph(text('B'))];
  // A post would drop the empty paragraph by default. Just the 16px line is looked for, not the
  // spacers around it.
  expect(convert(lines, false, true)).toContain('<div style="height: 16px;"></div>');
});

// Each node is converted alone, so no spacer follows it. Some rows rest on less obvious rules: a
// heading level that does not parse as a number falls back to a span, bold and bare addresses in
// headings stay plain, a nested ordered list loses its start, and the film's recorded height of
// 360 is expected as 380.
test.each<[string, TipTapNode, string]>([
  ['typed markup', paragraph(text('a<b & "c"')), '<span>a&lt;b &amp; "c"</span>'],
  ['a line break', paragraph(text('\n'), node('hardBreak')), '<br /><br />'],
  ['one mark', paragraph(text('hi', bold)), '<strong>hi</strong>'],
  [
    'several marks, the link inside, a blank behind',
    paragraph(text('hi', bold, { type: 'italic' }, link)),
    '<em><strong><a href="https://kovalo.org/a?b=1&amp;c=&quot;2&quot;">hi</a></strong></em> ',
  ],
  ['a marked blank', paragraph(text(' ', bold, link)), ' '],
  [
    'a bare address',
    paragraph(text('see kovalo.org')),
    'see <a href="https://kovalo.org" target="_blank">kovalo.org</a>',
  ],
  ['a name with a dot', paragraph(text('see kovalo.notatld')), 'see kovalo.notatld'],
  [
    'a mention',
    paragraph(mention('mia')),
    '<mention name="Mia &lt;3" url="/u/7">Mia &lt;3</mention>',
  ],
  ['a mention of nobody', paragraph(mention('constructor')), '@Mia'],
  [
    'an item',
    paragraph(node('entity', [], { sgid: 'lesson' })),
    '<entity name="Lesson 1" url="/l/1">Lesson 1</entity>',
  ],
  [
    'a heading',
    node('heading', [text('see kovalo.org', bold)], { level: 2 }),
    '<h2>see kovalo.org</h2>',
  ],
  ['a heading without level', node('heading', [text('x')]), '<span>x</span>'],
  [
    'a level that is markup',
    node('heading', [text('x')], { level: '1><script' }),
    '<span>x</span>',
  ],
  [
    'a quote',
    node('blockquote', [
      paragraph(text('see kovalo.org')),
      paragraph(text('b', bold)),
      node('orderedList', [item(paragraph(text('c')))], { start: 3 }),
    ]),
    '<blockquote>see kovalo.org<p><strong>b</strong></p>' +
      '<ol><li style=""><span>c</span></li></ol></blockquote>',
  ],
  [
    'a quote of other blocks',
    node('blockquote', [
      node('blockquote', [paragraph(text('x'))]),
      node('heading', [text('y')], { level: 2 }),
      node('bulletList', [item(node('heading', [text('z')], { level: 3 }))]),
      { type: 'embed', attrs: { sgid: 'x' }, kovalo_ios_fallback_text: 'https://a.org' },
    ]),
    '<blockquote><blockquote>x</blockquote><h2>y</h2><ul><li style=""><h3>z</h3></li></ul>' +
      'https://a.org</blockquote>',
  ],
  [
    'lists',
    node(
      'orderedList',
      [
        item(paragraph(text('a')), paragraph()),
        item(node('bulletList', [item(text('b'))]), node('horizontalRule')),
        item(node('orderedList', [item(paragraph(text('c')), paragraph(text('d')))], { start: 4 })),
      ],
      { start: 3 },
    ),
    '<ol start="3">' +
      '<li style="margin-bottom: 12px;"><span>a</span><div style="height: 8px"></div></li>' +
      '<li style="margin-bottom: 12px;"><ul style="margin-left: 8px"><li style="">b</li></ul><hr/></li>' +
      '<li style=""><ol style="margin-left: 8px"><li style=""><span>c</span><br /><span>d</span></li></ol></li></ol>',
  ],
  [
    'a picture without size',
    node('image', [], { signed_id: 'bare' }),
    '<img width="1" height="1" src="/bare" type="image/gif" />',
  ],
  ['a picture that is gone', node('image', [], { signed_id: 'x' }), ''],
  [
    'a video',
    node('file', [], { signed_id: 'film' }),
    '<video src="/film.m3u8" width="640" height="380" signed_id="film" thumbnail="/still"' +
      ' webvttfile="" ishls="true"></video>',
  ],
  [
    'a sound',
    node('file', [], { signed_id: 'sound' }),
    '<div><audio src="/sound" name="sound &quot;1&quot;" /></div>',
  ],
  [
    'another file',
    node('file', [], { signed_id: 'paper' }),
    '<file-block url="/paper" filename="paper &quot;1&quot;" content_type="application/pdf"' +
      ' byte_size="5"></file-block>',
  ],
  [
    'a linked page',
    node('embed', [], { sgid: 'site' }),
    '<embed src="/e/1" type="link" height="20" embed_provider="iframely" width="10"' +
      ' provider_url="https://a.org" is_typeform="false" title="T" description="D"' +
      ' url="https://a.org/x" image="/t"></embed>',
  ],
  [
    'a form',
    node('embed', [], { sgid: 'form' }),
    '<embed src="/e/2" type="rich" height="undefined" embed_provider="undefined"' +
      ' width="undefined" provider_url="undefined" is_typeform="true" title="undefined"' +
      ' description="undefined" url="undefined" image="undefined"></embed>',
  ],
  [
    'a player',
    node('embed', [], { sgid: 'player' }),
    '<embed src="/e/3" type="video" height="9" embed_provider="undefined" width="16"' +
      ' provider_url="undefined" is_typeform="false"></embed>',
  ],
  ['a poll', node('poll', [], { sgid: 'vote' }), '<div><poll sgid="vote" /></div>'],
  ['a poll that is gone', node('poll', [], { sgid: 'x' }), ''],
  [
    'a call to action',
    node('cta', [], {
      url: '/go',
      color: '#fff',
      full_width: true,
      alignment: 'center',
      label: 'Go',
    }),
    '<cta url="/go" backgroundColor="#fff" isfullwidth="true" alignment="center" label="Go"> </cta>',
  ],
])('%s', (_, content, html) => {
  expect(convert([content])).toBe(html);
});

// Code blocks take their colours from the theme argument, so the same document has to give
// different markup for each theme.
test('code carries the colours of the theme in force', () => {
  const tipTapContent: RichTextBody = {
    body: { type: 'doc', content: [node('codeBlock', [text('a < b')])] },
  };
  for (const theme of [lightTheme, darkTheme]) {
    // The expected colours are read from the theme itself, so changing a palette does not break
    // the test.
    const { brand, secondary } = theme.background;
    expect(getBodyAsHTML({ tipTapContent, theme })).toBe(
      `<pre class="prism-code" style="color: ${brand}; background-color: ${secondary}">a &lt; b</pre>`,
    );
  }
});
