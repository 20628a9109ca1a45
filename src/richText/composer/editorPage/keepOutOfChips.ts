import type { ResolvedPos } from 'prosemirror-model';
import { Plugin, TextSelection } from 'prosemirror-state';

import { schema } from './schema';

/** The edges of the name that a place lies within. */
function findChip($place: ResolvedPos) {
  const { mention, entity } = schema.marks;
  const text = $place.parent.maybeChild($place.index());
  const isInChip = text?.marks.some(({ type }) => type === mention || type === entity);
  if (!text || !isInChip || !$place.textOffset) return undefined;
  const start = $place.pos - $place.textOffset;
  return { start, end: start + text.nodeSize };
}

/** An arrow key leads across a name. */
function step(from: number, to: number, { start, end }: { start: number; end: number }) {
  if (from === end && to === end - 1) return start;
  return from === start && to === start + 1 ? end : undefined;
}

/**
 * Keeps the cursor out of names: what is typed inside one would belong to it, and go with it. A tap
 * leads behind the name, and who selects a part of it has all of it.
 */
export const keepOutOfChips = new Plugin({
  appendTransaction(transactions, { selection: former }, { doc, selection, tr }) {
    if (transactions.some(({ docChanged }) => docChanged)) return null;
    const { anchor, head, $anchor, $head, empty } = selection;
    const select = (from: number, to = from) =>
      tr.setSelection(TextSelection.create(doc, from, to));
    const chip = findChip($head);
    const crossed = chip && step(former.head, head, chip);
    if (empty) {
      if (!chip) return null;
      if (crossed !== undefined) return select(crossed);
      // Writing goes on behind the blank that a name comes with.
      return select(/\s/.test(doc.textBetween(chip.end, chip.end + 1)) ? chip.end + 1 : chip.end);
    }
    const first = findChip($anchor);
    if (!chip && !first) return null;
    const isForward = anchor < head;
    return select(
      (isForward ? first?.start : first?.end) ?? anchor,
      crossed ?? (isForward ? chip?.end : chip?.start) ?? head,
    );
  },
});
