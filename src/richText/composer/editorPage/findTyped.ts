import type { Node } from 'prosemirror-model';

import { schema } from './schema';

const chips = [schema.marks.mention, schema.marks.entity];

/**
 * Where a text stands that was typed for a chip: of several places the one that ends at the cursor,
 * or else the last one before it. The names on chips don't count.
 */
export function findTyped(doc: Node, typed: string, cursor: number) {
  const places: { from: number; to: number }[] = [];
  doc.forEach((line, offset) => {
    // A break takes as much room as a letter.
    const text = line.textBetween(0, line.content.size, undefined, '\n');
    for (let at = text.indexOf(typed); at >= 0; at = text.indexOf(typed, at + 1)) {
      const from = offset + 1 + at;
      const to = from + typed.length;
      if (!chips.some((chip) => doc.rangeHasMark(from, to, chip!))) places.push({ from, to });
    }
  });
  return places.filter(({ to }) => to <= cursor).pop() ?? places[0];
}
