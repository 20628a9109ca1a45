/** What anybody can write must neither break a conversion nor become markup. */

import { DomUtils, parseDocument } from 'htmlparser2';

import { lightTheme } from '@/components/theme/theme';
import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';
import { convertPlainTextToTiptap } from '@/data/richText/convertPlainTextToTiptap';
import type { RichTextBody, TipTapDoc, TipTapNode, TrixBody } from '@/data/richText/records';
import { sortAttachments } from '@/richText/view/attachments/sortAttachments';

import { convertTipTapContentToHtml } from './convertTipTapContentToHtml';
import { getBodyAsHTML } from './getBodyAsHTML';
import { convertTrixBodyToHtml } from './legacyBody';

/** Mulberry32: the same documents at every run. */
const createRandom = (seed: number) => {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let value = Math.imul(state ^ (state >>> 15), 1 | state);
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296;
  };
};

const NODE_TYPES = `paragraph text text text hardBreak mention entity heading embed blockquote
  bulletList orderedList listItem codeBlock horizontalRule image file poll cta doc unknown
  __proto__`.split(/\s+/);
const TEXTS = [
  '<script>alert(1)</script>',
  '"><hostile onload="x">',
  "' onclick='x",
  '</span></div><hostile>',
  '&lt;hostile&gt;',
  'kovalo.org/"onload="x',
  'a@kovalo.org<hostile>',
  '(https://kovalo.org/<hostile>)',
  '{@}[<hostile>](")',
  '\n',
  ' ',
  '',
];
const ODD_VALUES: unknown[] = [
  null,
  undefined,
  0,
  5,
  true,
  [],
  {},
  [null],
  { toString: 1 },
  'constructor',
];
const MARKS = ['bold', 'italic', 'underline', 'strike', 'link', 'constructor'];

const createWriter = (random: () => number) => {
  const pick = <T>(values: readonly T[]) => values[Math.floor(random() * values.length)] as T;
  const value = (): unknown => (random() < 0.2 ? pick(ODD_VALUES) : pick(TEXTS));
  const record = (...names: string[]) =>
    Object.fromEntries(names.filter(() => random() < 0.8).map((name) => [name, value()]));
  const writeNode = (depth: number): unknown =>
    random() < 0.05
      ? pick(ODD_VALUES)
      : {
          type: random() < 0.05 ? value() : pick(NODE_TYPES),
          attrs: record('sgid', 'signed_id', 'level', 'start', 'url', 'color', 'label'),
          content: random() < 0.1 ? value() : writeNodes(depth + 1),
          text: value(),
          marks: [0, 1].map(() => ({ type: pick(MARKS), attrs: record('href') })),
          kovalo_ios_fallback_text: value(),
        };
  const writeNodes = (depth: number): unknown[] =>
    depth > 4 ? [] : Array.from({ length: Math.floor(random() * 4) }, () => writeNode(depth));
  const writeFile = () => ({
    type: pick(['file', 'poll', 'mention', 'embed', 'html_element']),
    content_type: pick(['image/png', 'video/mp4', 'audio/mp4', 'application/pdf', 'text/calendar']),
    metadata: random() < 0.3 ? undefined : record('width', 'height'),
    ...record('signed_id', 'sgid', 'url', 'filename', 'name', 'byte_size'),
    element_type: random() < 0.5 ? pick(TEXTS) : undefined,
  });
  return { pick, record, writeNodes, writeFile };
};

/** Everything that the conversions may write; an element of the texts above is not among it. */
const TAGS = new Set(
  `div span p br hr ul ol li blockquote h1 h2 h3 h4 h5 h6 a strong em del u b i strike pre img video audio
  video-preview file file-block embed opengraph mention entity poll cta code`.split(/\s+/),
);

const findForeignMarkup = (html: string) =>
  DomUtils.getElementsByTagName(() => true, parseDocument(html).children).filter(
    ({ name, attribs }) =>
      !TAGS.has(name) || Object.keys(attribs).some((attribute) => attribute.startsWith('on')),
  );

test.each([7, 8, 9, 10])('hundreds of odd bodies, from seed %i', (seed) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { pick, record, writeNodes, writeFile } = createWriter(createRandom(seed));
  for (let round = 0; round < 500; round += 1) {
    const content = writeNodes(0) as TipTapNode[];
    const body = {
      body: { type: 'doc', content },
      inline_attachments: [writeFile(), pick(ODD_VALUES)],
      sgids_to_object_map: Object.fromEntries(
        TEXTS.map((text) => [text, record('name', 'url', 'public_profile_url', 'embed_type')]),
      ),
    } as unknown as RichTextBody;
    const written = JSON.stringify(body);

    const html = getBodyAsHTML({ tipTapContent: body, theme: lightTheme });
    const editorHtml = convertTipTapContentToHtml({ contents: content });
    convertHtmlToTipTapContent(editorHtml);

    const legacy = {
      html: '{trix-attachment-1}{trix-attachment-}',
      attachments_array: [writeFile(), writeFile()],
    } as unknown as TrixBody;
    const legacyHtml = convertTrixBodyToHtml(legacy);
    convertTrixBodyToHtml({ html: pick(ODD_VALUES), attachments_array: pick(ODD_VALUES) } as never);
    sortAttachments([writeFile(), pick(ODD_VALUES)] as never[]).files.map((file) =>
      file.content_type.includes('audio'),
    );

    expect([html, editorHtml, legacyHtml].flatMap(findForeignMarkup)).toEqual([]);
    expect(JSON.stringify(body)).toBe(written);
  }
});

/** Typed words look like tags, and each is written once: their order shows what was lost. */
const WORD = /<w\d+>/g;

const findWords = (text: string) => text.match(WORD) ?? [];
const findDrawnWords = (html: string) => findWords(DomUtils.textContent(parseDocument(html)));
const findSentWords = ({ content }: TipTapDoc) =>
  findWords(content.flatMap((line) => line.content?.map(({ text }) => text)).join());

const draw = (doc: TipTapDoc) => getBodyAsHTML({ tipTapContent: { body: doc }, theme: lightTheme });

describe('every typed word arrives', () => {
  const random = createRandom(11);
  const pick = <T>(...values: T[]) => values[Math.floor(random() * values.length)] as T;
  const times = <T>(most: number, write: () => T) =>
    Array.from({ length: 1 + Math.floor(random() * most) }, write);
  let words: string[] = [];
  const type = () => {
    words.push(`<w${words.length}>`);
    return words.at(-1) as string;
  };
  beforeEach(() => {
    words = [];
  });

  test('from the editor into the document, and back into the editor', () => {
    const write = (depth: number): string => {
      const tag =
        depth > 0 &&
        pick('b', 'i', 'u', 'strike', 'a', 'a href="/x"', 'a href="x.org"', 'span', 'div', 'p');
      if (tag) return `<${tag}>${times(3, () => write(depth - 1)).join('')}</${tag.split(' ')[0]}>`;
      return pick(
        () => type().replace('<', '&lt;').replace('>', '&gt;'),
        () => '<br>',
        () => '&nbsp;',
        () => '<mention sgid="m">@Mia</mention>',
      )();
    };
    for (let round = 0; round < 2000; round += 1) {
      words = [];
      const html = times(4, () => write(pick(0, 1, 2, 3))).join('');
      const doc = convertHtmlToTipTapContent(html);
      const edited = convertTipTapContentToHtml({ contents: doc.content });
      const found = [findSentWords(doc), findSentWords(convertHtmlToTipTapContent(edited))];
      expect([html, ...found, findDrawnWords(draw(doc))]).toEqual([html, words, words, words]);
    }
  });

  test('from any document onto the screen and into the editor', () => {
    const writeText = (): TipTapNode => ({
      type: 'text',
      text: type(),
      marks: pick(
        [],
        [],
        [{ type: 'bold' }],
        [{ type: 'italic' }, { type: 'link', attrs: { href: 'x' } }],
      ),
    });
    const writeBlock = (depth: number): TipTapNode => {
      const kind = pick(
        'paragraph',
        'heading',
        'codeBlock',
        'bulletList',
        'orderedList',
        'blockquote',
      );
      if (depth === 0 || /^(?:para|head|code)/.test(kind)) {
        return { type: depth === 0 ? 'paragraph' : kind, content: times(3, writeText) };
      }
      const writeBlocks = () => times(3, () => writeBlock(depth - 1));
      return {
        type: kind,
        content:
          kind === 'blockquote'
            ? writeBlocks()
            : times(3, () => ({ type: 'listItem', content: writeBlocks() })),
      };
    };
    for (let round = 0; round < 1000; round += 1) {
      words = [];
      const content = times(3, () => writeBlock(3));
      const edited = convertHtmlToTipTapContent(convertTipTapContentToHtml({ contents: content }));
      expect([findDrawnWords(draw({ type: 'doc', content })), findSentWords(edited)]).toEqual([
        words,
        words,
      ]);
    }
  });
});

test('long and deep content takes no time', () => {
  const nest = (type: string, depth: number) => {
    let inner: TipTapNode = { type: 'text', text: 'x' };
    for (let level = 0; level < depth; level += 1) inner = { type, content: [inner] };
    return inner;
  };
  const toHtml = (...content: TipTapNode[]) =>
    getBodyAsHTML({ tipTapContent: { body: { type: 'doc', content } }, theme: lightTheme });
  const say = (text: string) => toHtml({ type: 'paragraph', content: [{ type: 'text', text }] });
  const lines = Array.from({ length: 5000 }, (_, index) => ({
    type: 'paragraph',
    content: [{ type: 'text', text: `line ${index}` }],
  }));

  const heavy: Record<string, () => unknown> = {
    letters: () => say('a'.repeat(100_000)),
    'dots and signs': () => say('a.%+@'.repeat(20_000)),
    'open brackets': () => say('(a.b'.repeat(25_000)),
    paragraphs: () => toHtml(...lines),
    'nested lists': () => toHtml(nest('bulletList', 100_000)),
    'nested quotes for the editor': () =>
      convertTipTapContentToHtml({ contents: [nest('blockquote', 100_000)] }),
    'letters from the editor': () => convertHtmlToTipTapContent('a'.repeat(100_000)),
    'lines from the editor': () => convertHtmlToTipTapContent('<div>a<br>b</div>'.repeat(5000)),
    'nested formatting': () => convertHtmlToTipTapContent(`${'<b>'.repeat(5000)}x`),
    'open tags': () => convertHtmlToTipTapContent('<a'.repeat(50_000)),
    'open mentions': () => convertPlainTextToTiptap('{@}['.repeat(25_000)),
    'empty mentions': () => convertPlainTextToTiptap('{@}[]('.repeat(20_000)),
  };
  const slow = Object.entries(heavy).filter(([, run]) => {
    run();
    // Work, not time: other tests run beside this one.
    const start = process.cpuUsage();
    run();
    return process.cpuUsage(start).user / 1000 > 1000;
  });
  expect(slow.map(([name]) => name)).toEqual([]);
});
