import type { BodyReferences } from './bodyReferences';
import type { DocumentNode } from './documentNodes';
import { escapeText, writeAttributes } from './html';

/** One piece for each child of the block. */
export const renderHtmlForCodeBlock = (
  codeBlock: DocumentNode,
  { theme }: BodyReferences,
): string[] => {
  const { brand, secondary } = theme.background;
  const attributes = writeAttributes({
    class: 'prism-code',
    style: `color: ${brand}; background-color: ${secondary}`,
  });
  return codeBlock.content.map((node) => {
    if (node.type === 'hardBreak') return '<br />';
    if (node.type === 'text') return `<pre${attributes}>${escapeText(node.text)}</pre>`;
    return escapeText(node.text || node.fallbackText);
  });
};
