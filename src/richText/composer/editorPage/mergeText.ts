import type { Node } from 'prosemirror-model';
import { type EditorState, Selection, type Transaction } from 'prosemirror-state';
import { StepMap } from 'prosemirror-transform';

import type { EditorHtml } from '../editorTypes';
import { fromHtml, isEmpty, toHtml } from './html';
import { createState } from './view';

/**
 * The part of a text that another one has changed, and where that ends there. What stands twice in a
 * row may have come first or last; this takes it for the last.
 */
function findDifference(text: Node, other: Node) {
  const start = text.content.findDiffStart(other.content);
  const ends = text.content.findDiffEnd(other.content);
  if (start === null || !ends) return undefined;
  const overlap = Math.max(0, start - Math.min(ends.a, ends.b));
  return { start, end: ends.a + overlap, newEnd: ends.b + overlap, overlap };
}

const NOTHING = { start: 0, end: 0, newEnd: 0 };

/** Makes the same change to the present text as the app has made to the one that it knew. */
function repeatChange({ tr, doc }: EditorState, from: EditorHtml, to: EditorHtml) {
  const known = fromHtml(from);
  // Read again, since pasted blanks become plain.
  const typed = findDifference(known, fromHtml(toHtml(doc))) ?? NOTHING;
  const typing = new StepMap([typed.start, typed.end - typed.start, typed.newEnd - typed.start]);
  const isBegun = isEmpty(known) && !isEmpty(doc);
  // What was begun meanwhile has lines of its own, below.
  const next = fromHtml(isBegun && to ? `${to}<div><br></div>` : to);
  const difference = findDifference(known, next);
  if (!difference) return undefined;
  const { start, end, newEnd, overlap } = difference;
  const isAdded = start === end;
  const first = typing.map(start - overlap, isAdded ? -1 : 1);
  let last = Math.max(first, typing.map(end - overlap, -1));
  // Written into what goes: that goes in front of it and behind it.
  if (typed.start < typed.newEnd && first <= typed.start && typed.newEnd <= last) {
    tr.delete(typed.newEnd, last);
    last = typed.start;
  }
  tr.replace(first, last, next.slice(start - overlap, newEnd - overlap));
  return { tr, next, isAdded, first, last, end: first + newEnd - start };
}

/** Puts another text in place of the one that the app knew. */
export function mergeText(state: EditorState, from: EditorHtml, to: EditorHtml): EditorState {
  const change = repeatChange(state, from, to);
  if (!change) return state;
  const { tr, next, isAdded } = change;
  // The cursor stays, and who takes a letter back doesn't mean what came in.
  if (isAdded) return state.apply(tr.setMeta('addToHistory', false));
  if (!isEmpty(next)) return createState(toHtml(tr.doc));
  // All was sent. What was typed behind it may have begun with a new line.
  if (!tr.doc.textContent.trim()) return createState('');
  const isLineLeft = tr.doc.firstChild!.childCount === 0;
  return createState(toHtml(isLineLeft ? tr.doc.cut(tr.doc.firstChild!.nodeSize) : tr.doc));
}

/** The same as a step of the member's own writing, which goes on there. */
export function mergeStep(state: EditorState, from: EditorHtml, to: EditorHtml): Transaction {
  const change = repeatChange(state, from, to);
  // What was to change may have been deleted meanwhile.
  if (!change || change.first >= change.last) return state.tr;
  const { tr, first, last, end } = change;
  // Whoever has typed on stands behind it already.
  const isInside = first <= state.selection.head && state.selection.head <= last;
  return isInside ? tr.setSelection(Selection.near(tr.doc.resolve(end), -1)) : tr;
}
