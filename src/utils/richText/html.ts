/**
 * Writing markup out of data. Whatever comes from a record goes through these functions, so that
 * nothing a member typed can become a tag or an attribute.
 */

export const escapeText = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/** Missing values become the texts "undefined" and "null", which the tag renderers know as absent. */
const attributeText = (value: unknown) =>
  typeof value === 'object' && value !== null ? '' : String(value);

/** The attributes in the given order, each with a blank in front. */
export const writeAttributes = (attributes: Record<string, unknown>) =>
  Object.entries(attributes)
    .map(([name, value]) => {
      const escaped = escapeText(attributeText(value)).replaceAll('"', '&quot;');
      return ` ${name}="${escaped}"`;
    })
    .join('');
