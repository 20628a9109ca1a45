import type {
  Attachment,
  RichTextBody,
  TipTapMark,
  TipTapNode,
  TrixBody,
} from '@/data/richText/records';

import { song, voiceNote } from './sampleMedia';
import { landscape, portrait } from './samplePictures';
import { inDays, openPoll, withResults } from './samplePolls';

const text = (value: string, ...marks: TipTapMark[]): TipTapNode => ({
  type: 'text',
  text: value,
  marks,
});
const node = (type: string, content: TipTapNode[] = [], attrs = {}): TipTapNode => ({
  type,
  attrs,
  content,
});
const paragraph = (...content: TipTapNode[]) => node('paragraph', content);
const item = (...content: TipTapNode[]) => node('listItem', content);
const link = { type: 'link', attrs: { href: 'https://kovalo.example/guide' } };

const file = (signed_id: string, content_type: string, filename: string, byte_size = 240_000) => ({
  type: 'file' as const,
  signed_id,
  content_type,
  filename,
  byte_size,
  url: landscape.uri,
  metadata: { width: 1200, height: 600 },
});

/** A text as members write them, with every kind of node that is text. */
export const textBody: RichTextBody = {
  sgids_to_object_map: {
    mia: { name: 'Mia Chen', public_profile_url: 'https://kovalo.example/u/7' },
    lesson: { name: 'Throwing your first bowl', url: 'https://kovalo.example/c/lessons/1' },
  },
  body: {
    type: 'doc',
    content: [
      node('heading', [text('A weekend at the wheel')], { level: 1 }),
      paragraph(
        text('Last Saturday eleven of us met at the '),
        text('harbour studio', { type: 'bold' }),
        text(' to glaze what the kiln had left whole. '),
        text('Bring an apron', { type: 'italic' }),
        text(', and '),
        text('no', { type: 'underline' }),
        text(' good shoes. The old plan is '),
        text('off', { type: 'strike' }),
        text('; the new one stands in '),
        text('the guide', link),
        text('.'),
      ),
      paragraph(
        text('Thanks to '),
        { type: 'mention', attrs: { sgid: 'mia' } },
        text(' for the recipe. Start with '),
        { type: 'entity', attrs: { sgid: 'lesson' } },
        text(' or write to studio@kovalo.org.'),
      ),
      paragraph(
        text('Three words at once: ', { type: 'bold' }, { type: 'italic' }),
        text('struck out', { type: 'strike' }, { type: 'underline' }),
        text('and, after a break,'),
        { type: 'hardBreak' },
        text('a version 1.2.3 that is no address.'),
      ),
      node('heading', [text('What to bring, says '), { type: 'mention', attrs: { sgid: 'mia' } }], {
        level: 2,
      }),
      node('bulletList', [
        item(paragraph(text('Two pieces, bisque fired'))),
        item(
          paragraph(text('Brushes:')),
          node('bulletList', [
            item(paragraph(text('a flat one'))),
            item(
              paragraph(text('a round one')),
              node('orderedList', [
                item(paragraph(text('goat')), paragraph(text('Softer than it sounds.'))),
                item(paragraph(text('squirrel'))),
              ]),
            ),
          ]),
        ),
        item(
          paragraph(text('Patience. Glazes look nothing like their colour until they are fired.')),
        ),
      ]),
      node('heading', [text('The order of things')], { level: 3 }),
      node(
        'orderedList',
        [
          item(paragraph(text('Sand the foot'))),
          item(paragraph(text('Wax it'))),
          item(paragraph(text('Dip, count to three, and lift'))),
        ],
        { start: 3 },
      ),
      node('blockquote', [
        paragraph(text('Clay remembers everything you did to it.')),
        paragraph(text('My first teacher')),
        node('bulletList', [item(paragraph(text('and hers')))]),
      ]),
      node('horizontalRule'),
      node('codeBlock', [text('cone 6 = 1222 °C\ncone 10 = 1285 °C')]),
    ],
  },
};

const page = `${window.location.origin}/?section=progress`;

export const polls = {
  open: openPoll,
  voted: { ...withResults, community_member_response_option_id: 1 },
  ended: { ...withResults, closes_at: inDays(-1) },
};

/** Everything that a body holds besides text. */
export const createMediaBody = (video: string): RichTextBody => ({
  inline_attachments: [
    file('picture', 'image/png', 'harbour.png'),
    { ...file('video', 'video/mp4', 'harbour-walk.mp4'), url: video },
    { ...file('song', 'audio/mpeg', 'workshop-radio.mp3'), url: song },
    file('pdf', 'application/pdf', 'Glaze recipes of the harbour studio, third edition.pdf'),
    file('zip', 'application/zip', 'patterns.zip', 3_400_000),
    ...Object.keys(polls).map((sgid) => ({ type: 'poll' as const, sgid })),
  ],
  sgids_to_object_map: {
    article: {
      kovalo_embed_url: page,
      embed_type: 'link',
      url: 'https://magazine.kovalo.example/why-green-wood',
      title: 'Why green wood forgives you',
      description: 'Seven chairs, three of them straight.',
      thumbnail_url: landscape.uri,
    },
    page: { kovalo_embed_url: page, embed_type: 'rich', height: 240 },
  },
  body: {
    type: 'doc',
    content: [
      paragraph(text('The view from the studio:')),
      node('image', [], { signed_id: 'picture' }),
      node('bulletList', [item(node('image', [], { signed_id: 'picture' }))]),
      paragraph(text('The walk there, and what we heard:')),
      node('file', [], { signed_id: 'video' }),
      node('file', [], { signed_id: 'song' }),
      paragraph(text('And what we wrote down:')),
      node('file', [], { signed_id: 'pdf' }),
      node('file', [], { signed_id: 'zip' }),
      node('embed', [], { sgid: 'article' }),
      node('embed', [], { sgid: 'page' }),
      ...Object.keys(polls).map((sgid) => node('poll', [], { sgid })),
      node('cta', [], {
        url: 'https://kovalo.example/join',
        label: 'Save my place',
        full_width: true,
      }),
      node('cta', [], {
        url: 'https://kovalo.example/join',
        label: 'Ask a question',
        color: '#2f6f73',
        alignment: 'center',
      }),
      node('cta', [], { url: 'https://kovalo.example/join', label: 'Pale', color: '#ffffff' }),
    ],
  },
});

export const legacyBody: TrixBody = {
  html:
    '<div>Older posts are HTML. <strong>Bold</strong>, <em>italic</em> and a ' +
    '<a href="https://kovalo.example">link</a>.<br>With {trix-attachment-1}, a date ' +
    '{trix-attachment-2} and a picture: {trix-attachment-3}</div><ul><li>One</li><li>Two</li></ul>',
  attachments_array: [
    { type: 'mention', name: 'Leo Duarte', public_profile_url: 'https://kovalo.example/u/8' },
    file('date', 'text/calendar', 'Open studio.ics'),
    file('picture', 'image/gif', 'harbour.gif'),
  ],
};

/** What somebody with bad intentions might store; it shows as the text that it is, or not at all. */
export const hostileMarkup: TrixBody = {
  html:
    '<script>document.title = "hostile"</script><img src="x" onerror="document.title = 1">' +
    '<a href="javascript:alert(1)">An odd address</a> <action-text-attachment>hidden' +
    `</action-text-attachment><b>never closed ${'<div>'.repeat(2000)}too deep`,
};

export const hostileBody: RichTextBody = {
  inline_attachments: [file('"><script>', 'image/png', '<script>')],
  sgids_to_object_map: {
    mia: { name: '<iframe src="/">Mia</iframe>', url: 'javascript:alert(1)' },
  },
  body: {
    type: 'doc',
    content: [
      paragraph(
        text('<script>alert(1)</script> &lt;b&gt; '),
        text('a link', { type: 'link', attrs: { href: '"onclick="alert(1)' } }),
        text(' '),
        { type: 'mention', attrs: { sgid: 'mia' } },
        text(' kovalo.org/"onload="alert(1)'),
      ),
      node('heading', [text('A level of markup')], { level: '1><script>' }),
      node('nothing known', [text('hidden')]),
    ],
  },
};

const attachment = (signed_id: string, rest: Partial<Attachment>): Attachment => ({
  ...file(signed_id, 'image/png', `${signed_id}.png`),
  ...rest,
});

export const createAttachments = (video: string): Attachment[] => [
  attachment('recipes', { content_type: 'application/pdf', filename: 'Recipes.pdf' }),
  attachment('voice', {
    content_type: 'audio/mpeg',
    url: voiceNote,
    metadata: { voice_message: true },
  }),
  attachment('film', { content_type: 'video/mp4', url: video }),
  ...['one', 'two', 'three', 'four', 'five', 'six'].map((name, index) => {
    const { uri } = index % 2 === 0 ? landscape : portrait;
    return attachment(name, { url: uri, image_variants: { small: uri, thumbnail: uri } });
  }),
];
