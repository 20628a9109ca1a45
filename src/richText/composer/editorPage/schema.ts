import { type MarkSpec, Schema } from 'prosemirror-model';

import { OTHER_ENTITY_ICON } from './entityIcons';

/** The attributes of a chip, in the order in which they are written. */
export const chipAttributes: Record<string, string[]> = {
  mention: ['id', 'sgid', 'name', 'style'],
  entity: ['id', 'name', 'sgid', 'style'],
};

const iconAddress = (icon: string) => {
  const picture = icon.replace('<svg', '<svg xmlns="http://www.w3.org/2000/svg"');
  return `url("data:image/svg+xml,${encodeURIComponent(picture)}")`;
};

/**
 * Text that stands for a member or an item. The page shows a `span`: what the browser does not know
 * as inline it takes for a line of its own, on Android while text is composed.
 */
const chip = (tag: 'mention' | 'entity'): MarkSpec => ({
  attrs: Object.fromEntries(
    [...chipAttributes[tag]!, 'icon'].map((name) => [name, { default: '' }]),
  ),
  excludes: '_',
  inclusive: false,
  parseDOM: [
    {
      tag: `${tag}[sgid]`,
      getAttrs: (element) => ({
        ...Object.fromEntries(
          chipAttributes[tag]!.map((name) => [name, element.getAttribute(name) ?? '']),
        ),
        icon:
          tag === 'entity' ? (element.querySelector('svg')?.outerHTML ?? OTHER_ENTITY_ICON) : '',
      }),
    },
    // While somebody types, the browser may split or copy what the page shows.
    {
      tag: `span[data-${tag}]`,
      getAttrs: (element) => JSON.parse(element.getAttribute(`data-${tag}`)!),
    },
  ],
  toDOM: ({ attrs }) => [
    'span',
    {
      class: 'chip',
      [`data-${tag}`]: JSON.stringify(attrs),
      ...(attrs.icon && { style: `--icon: ${iconAddress(attrs.icon)}` }),
    },
    0,
  ],
});

const format = (shown: string, ...aliases: string[]): MarkSpec => ({
  parseDOM: [shown, ...aliases].map((tag) => ({ tag })),
  toDOM: () => [shown, 0],
});

const SCRIPT_ADDRESS = /^(javascript|vbscript|data):/;

/** The browser sees through blanks, line breaks and capitals in front of the colon; so must this. */
function runsScript(address: string) {
  try {
    return SCRIPT_ADDRESS.test(new URL(address).protocol);
  } catch {
    return false;
  }
}

export const schema = new Schema({
  nodes: {
    doc: { content: 'line+' },
    line: {
      content: 'inline*',
      parseDOM: [{ tag: 'div' }, { tag: 'p' }],
      toDOM: () => ['div', 0],
    },
    text: { group: 'inline' },
    br: {
      group: 'inline',
      inline: true,
      selectable: false,
      linebreakReplacement: true,
      parseDOM: [{ tag: 'br' }],
      toDOM: () => ['br'],
    },
  },
  marks: {
    mention: chip('mention'),
    entity: chip('entity'),
    a: {
      attrs: { href: {} },
      inclusive: false,
      parseDOM: [
        {
          tag: 'a[href]',
          getAttrs: (element) => {
            const href = element.getAttribute('href')!;
            return runsScript(href) ? false : { href };
          },
        },
      ],
      toDOM: ({ attrs }) => ['a', { href: attrs.href }, 0],
    },
    b: format('b', 'strong'),
    i: format('i', 'em'),
    u: format('u'),
    strike: format('s', 'strike', 'del'),
  },
});
