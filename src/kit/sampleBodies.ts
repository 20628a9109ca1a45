import type {
  Attachment,
  RichTextBody,
  TipTapMark,
  TipTapNode,
  TrixBody,
} from '@/utils/richText/records';

import { landscape, portrait } from './samplePictures';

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
      node('heading', [text('What to bring')], { level: 2 }),
      node('bulletList', [
        item(paragraph(text('Two pieces, bisque fired'))),
        item(
          paragraph(text('Brushes:')),
          node('bulletList', [
            item(paragraph(text('a flat one'))),
            item(paragraph(text('a round one'))),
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
      ]),
      node('horizontalRule'),
      node('codeBlock', [text('cone 6 = 1222 °C\ncone 10 = 1285 °C')]),
    ],
  },
};

/** Everything that a body holds besides text. */
export const mediaBody: RichTextBody = {
  inline_attachments: [
    file('picture', 'image/png', 'harbour.png'),
    file('pdf', 'application/pdf', 'Glaze recipes of the harbour studio, third edition.pdf'),
    file('zip', 'application/zip', 'patterns.zip', 3_400_000),
  ],
  body: {
    type: 'doc',
    content: [
      paragraph(text('The view from the studio:')),
      node('image', [], { signed_id: 'picture' }),
      paragraph(text('And what we wrote down:')),
      node('file', [], { signed_id: 'pdf' }),
      node('file', [], { signed_id: 'zip' }),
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
    ],
  },
};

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
export const hostileBody: TrixBody = {
  html:
    '<script>document.title = "hostile"</script><img src="x" onerror="document.title = 1">' +
    '<a href="javascript:alert(1)">An odd address</a> <action-text-attachment>hidden' +
    `</action-text-attachment><b>never closed ${'<div>'.repeat(2000)}too deep`,
};

const attachment = (signed_id: string, rest: Partial<Attachment>): Attachment => ({
  ...file(signed_id, 'image/png', `${signed_id}.png`),
  ...rest,
});

export const attachments: Attachment[] = [
  attachment('recipes', { content_type: 'application/pdf', filename: 'Recipes.pdf' }),
  ...['one', 'two', 'three', 'four', 'five', 'six'].map((name, index) => {
    const { uri } = index % 2 === 0 ? landscape : portrait;
    return attachment(name, { url: uri, image_variants: { small: uri, thumbnail: uri } });
  }),
];
