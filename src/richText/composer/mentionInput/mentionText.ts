/**
 * A text with mentions has two forms: as it is kept, with a token for each mention, and as the
 * member sees it, with "@" and the name.
 */

import { type MentionToken, splitAtMentionTokens } from '@/data/richText/mentionTokens';

type Piece = string | MentionToken;

const show = (piece: Piece) => (typeof piece === 'string' ? piece : `@${piece.name}`);

const join = (pieces: Piece[]) =>
  pieces.map((one) => (typeof one === 'string' ? one : `{@}[${one.name}](${one.id})`)).join('');

/** The shown text, piece by piece. */
export const getShownPieces = (text: string) =>
  splitAtMentionTokens(text).map((piece) => ({
    text: show(piece),
    isHighlighted: typeof piece !== 'string',
  }));

/** Takes over what the member has made of the shown text. A mention that was changed is plain text. */
export function applyTyping(text: string, typed: string): string {
  const pieces = splitAtMentionTokens(text);
  const before = pieces.map(show).join('');
  const readings = findChanges(before, typed).map((change) => replaceShown(pieces, change));
  const countMentions = (reading: Piece[]) =>
    reading.filter((piece) => typeof piece !== 'string').length;
  return join(readings.reduce((a, b) => (countMentions(b) > countMentions(a) ? b : a)));
}

/**
 * The mention takes the place of the word that was typed for it, up to the cursor. A blank parts it
 * from what is written next, unless one or a sign follows already.
 */
export function insertMention(text: string, cursor: number, mention: MentionToken): string {
  const pieces = splitAtMentionTokens(text);
  const next = pieces.map(show).join('').charAt(cursor);
  const start = cursor - findMentionWord(text, cursor).length - 1;
  const put = /[^\n\p{L}\p{N}]/u.test(next) ? [mention] : [mention, ' '];
  return join(replaceShown(pieces, { start, end: cursor, put }));
}

/** An address such as "ana@kovalo.example" mentions nobody. */
const MENTION_BEGUN = /(?:^|[\s([{"'])@([^\s@]+)$/;

/** The word behind an "@" that ends at the cursor, else the empty text. */
export function findMentionWord(text: string, cursor: number): string {
  let start = 0;
  for (const piece of splitAtMentionTokens(text)) {
    const end = start + show(piece).length;
    if (cursor <= end) {
      const typed = typeof piece === 'string' ? piece.slice(0, cursor - start) : '';
      return MENTION_BEGUN.exec(typed)?.[1] ?? '';
    }
    start = end;
  }
  return '';
}

/** Places are those in the shown text. */
type Change = { start: number; end: number; put: Piece[] };

/**
 * What a doubled letter was added to can't be told: "@@Ann" may have got its first "@" or its second.
 * So there are two readings, one from the front and one from the back.
 */
function findChanges(before: string, after: string): Change[] {
  const shorter = Math.min(before.length, after.length);
  let head = 0;
  while (head < shorter && before[head] === after[head]) head += 1;
  let tail = 0;
  while (tail < shorter && before.at(-1 - tail) === after.at(-1 - tail)) tail += 1;

  const toChange = (start: number, fromEnd: number): Change => ({
    start,
    end: before.length - fromEnd,
    put: [after.slice(start, after.length - fromEnd)],
  });
  return [
    toChange(head, Math.min(tail, shorter - head)),
    toChange(Math.min(head, shorter - tail), tail),
  ];
}

function replaceShown(pieces: Piece[], { start, end, put }: Change): Piece[] {
  const kept: { before: Piece[]; after: Piece[] } = { before: [], after: [] };
  let from = 0;
  for (const piece of pieces) {
    const shown = show(piece);
    const to = from + shown.length;
    if (to <= start) kept.before.push(piece);
    else if (from >= end) kept.after.push(piece);
    else {
      kept.before.push(shown.slice(0, Math.max(0, start - from)));
      kept.after.push(shown.slice(end - from));
    }
    from = to;
  }
  return [...kept.before, ...put, ...kept.after];
}
