import type { TagAttributes, TagName } from '@/richText/tags';

/**
 * Writing markup out of data. Whatever comes from a record goes through these functions, so that
 * nothing a member typed can become a tag or an attribute.
 */

/** Missing values become the texts "undefined" and "null", which the tag renderers know as absent. */
const asText = (value: unknown) =>
  typeof value === 'object' && value !== null ? '' : String(value);

export const escapeText = (value: unknown) =>
  asText(value).replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/** The attributes in the given order, each with a blank in front. */
export const writeAttributes = (attributes: Record<string, unknown>) =>
  Object.entries(attributes)
    .map(([name, value]) => ` ${name}="${escapeText(value).replaceAll('"', '&quot;')}"`)
    .join('');

/** A tag for one of the renderers, around HTML that is already written or closing itself. */
export const writeTag = <Tag extends TagName, Name extends string>(
  tag: Tag,
  attributes: { [Key in Name]?: Lowercase<Key> extends TagAttributes[Tag] ? unknown : never },
  content?: string,
) =>
  `<${tag}${writeAttributes(attributes)}${content === undefined ? ' />' : `>${content}</${tag}>`}`;
