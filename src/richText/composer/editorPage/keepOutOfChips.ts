import { Plugin, TextSelection } from 'prosemirror-state';

import { schema } from './schema';

/**
 * Keeps the cursor out of names: what is typed inside one would belong to it, and go with it. A tap
 * leads behind the name, and an arrow key across it.
 */
export const keepOutOfChips = new Plugin({
  appendTransaction(transactions, before, { doc, selection, tr }) {
    if (!selection.empty || transactions.some(({ docChanged }) => docChanged)) return null;
    const { $head, head } = selection;
    const { mention, entity } = schema.marks;
    const text = $head.parent.maybeChild($head.index());
    if (!$head.textOffset || !text?.marks.some(({ type }) => type === mention || type === entity)) {
      return null;
    }
    const start = head - $head.textOffset;
    const end = start + text.nodeSize;
    const former = before.selection.head;
    if (former === end && head === end - 1)
      return tr.setSelection(TextSelection.create(doc, start));
    // Writing goes on behind the blank that a name comes with.
    const isBlankNext = former !== start && /\s/.test(doc.textBetween(end, end + 1));
    return tr.setSelection(TextSelection.create(doc, isBlankNext ? end + 1 : end));
  },
});
