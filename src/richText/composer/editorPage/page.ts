import { Slice } from 'prosemirror-model';
import { Selection } from 'prosemirror-state';

import type { PageFont } from '@/device/fonts/types';

import type { EditorHtml, TextFormat } from '../editorTypes';
import { findTyped } from './findTyped';
import { toggleFormat as toggle } from './formats';
import { fromHtml } from './html';
import { mergeStep, mergeText } from './mergeText';
import { schema } from './schema';
import { getSeen, noteSeen, readPendingChange, reportContent, tellApp, view } from './view';

type Looks = {
  placeholder: string;
  /** In points. */
  textSize: number;
  colors: Record<'text' | 'placeholder' | 'chip', string>;
};

/** What the app puts in stands behind the selected words, which a phone couldn't bring back. */
function insertBehind() {
  const { tr, selection } = view.state;
  return selection.empty ? tr : tr.setSelection(Selection.near(tr.doc.resolve(selection.to), -1));
}

/** With a blank behind a word, which a name or a link would go on otherwise. */
function startWord() {
  const step = insertBehind();
  const { parent, parentOffset } = step.selection.$from;
  const before = parent.textBetween(0, parentOffset, '', 'x');
  return /[^\s([{"']$/.test(before) ? step.insertText(' ') : step;
}

// What the app calls.

export function setLooks({ placeholder, textSize, colors }: Looks) {
  view.dom.dataset.placeholder = placeholder;
  document.documentElement.style.setProperty('--text-size', `${textSize}px`);
  for (const [name, color] of Object.entries(colors)) {
    document.documentElement.style.setProperty(`--${name}`, color);
  }
}

export function addFonts(fonts: PageFont[]) {
  for (const { weight, source } of fonts) {
    const font = new FontFace('Roboto', `url(${source})`, { weight });
    // Added before it has loaded, it would hide the text for that long.
    void font.load().then(() => document.fonts.add(font));
  }
}

/**
 * The app has put another text in place of `from`, the last one that it knew. What was typed since
 * stays, and is told anew.
 */
export function changeText(from: EditorHtml, to: EditorHtml, change: number) {
  readPendingChange();
  noteSeen(change);
  const { doc } = view.state;
  view.updateState(mergeText(view.state, from, to));
  const isFromApp = view.state.doc.eq(fromHtml(to));
  if (!isFromApp || !view.state.doc.eq(doc)) reportContent({ isFromApp });
}

/** The same for a change that belongs to what the member writes, and can be undone with it. */
export function changeStep(from: EditorHtml, to: EditorHtml, change: number) {
  readPendingChange();
  noteSeen(change);
  const step = mergeStep(view.state, from, to);
  view.dispatch(step.scrollIntoView());
  if (!step.docChanged) reportContent({ isFromApp: false });
}

/** Puts a chip in place of what was typed for it; writing goes on behind the chip. */
export function replaceTyped(typed: string, chip: EditorHtml) {
  const { tr, doc, selection } = view.state;
  const place = findTyped(doc, typed, selection.head);
  if (!place) return;
  tr.replace(place.from, place.to, Slice.maxOpen(fromHtml(chip).content));
  tr.setSelection(Selection.near(tr.doc.resolve(tr.mapping.map(place.to)), -1));
  view.dispatch(tr.scrollIntoView());
}

export function insertText(text: string) {
  tellApp({ type: 'input', inputType: 'insertText', data: text });
  view.dispatch(startWord().insertText(text).scrollIntoView());
}

export function insertHtml(html: EditorHtml) {
  const { content } = fromHtml(html);
  view.dispatch(insertBehind().replaceSelection(Slice.maxOpen(content)).scrollIntoView());
}

export function insertLink(title: string, href: string) {
  const link = schema.text(title, [schema.marks.a!.create({ href })]);
  const { tr, doc, selection } = view.state;
  const isSelected = doc.textBetween(selection.from, selection.to) === title;
  const place = isSelected ? tr : startWord();
  view.dispatch(place.replaceSelectionWith(link, false).scrollIntoView());
}

export function toggleFormat(format: TextFormat) {
  toggle(format)(view.state, view.dispatch);
}

export function settle() {
  readPendingChange();
  tellApp({ type: 'settled', seen: getSeen() });
}

export const focus = () => view.focus();
export const blur = () => view.dom.blur();

new ResizeObserver(() => tellApp({ type: 'height', height: view.dom.offsetHeight })).observe(
  view.dom,
);
view.dom.addEventListener('focus', () => tellApp({ type: 'focus' }));

let isSelected = false;
document.addEventListener('selectionchange', () => {
  const wasSelected = isSelected;
  isSelected = String(document.getSelection()).trim() !== '';
  if (isSelected) tellApp({ type: 'textSelected' });
  else if (wasSelected) tellApp({ type: 'textDeselected' });
});

// A browser takes a tap above the first line for one in front of all words.
view.dom.addEventListener('click', ({ clientX, clientY }) => {
  const top = view.dom.firstElementChild?.getBoundingClientRect().top ?? 0;
  const place = clientY < top && view.posAtCoords({ left: clientX, top: top + 2 });
  if (!place) return;
  // A touch has moved the browser's cursor, but the editor hasn't heard of it yet: it would change nothing.
  const { pos } = Selection.near(view.state.doc.resolve(place.pos), -1).$head;
  const { node, offset } = view.domAtPos(pos);
  document.getSelection()?.collapse(node, offset);
});
view.dom.addEventListener('blur', () => tellApp({ type: 'blur' }));
tellApp({ type: 'ready' });
