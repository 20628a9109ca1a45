import { Slice } from 'prosemirror-model';
import { Selection } from 'prosemirror-state';

import type { PageFont } from '@/device/fonts/types';

import type { EditorHtml, TextFormat } from '../editorTypes';
import { findTyped } from './findTyped';
import { toggleFormat } from './formats';
import { fromHtml, isEmpty, toHtml } from './html';
import { schema } from './schema';
import { createState, isLatest, readPendingChange, reportContent, tellApp, view } from './view';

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

const commands = {
  setLooks({ placeholder, textSize, colors }: Looks) {
    view.dom.dataset.placeholder = placeholder;
    document.documentElement.style.setProperty('--text-size', `${textSize}px`);
    for (const [name, color] of Object.entries(colors)) {
      document.documentElement.style.setProperty(`--${name}`, color);
    }
  },
  addFonts(fonts: PageFont[]) {
    for (const { weight, source } of fonts) {
      const font = new FontFace('Roboto', `url(${source})`, { weight });
      // Added before it has loaded, it would hide the text for that long.
      void font.load().then(() => document.fonts.add(font));
    }
  },
  setContent(html: EditorHtml) {
    const { doc } = view.state;
    view.updateState(createState(html));
    if (!view.state.doc.eq(doc)) reportContent({ isFromApp: true });
  },
  /** Removes the text that was sent, and keeps what was typed after it. */
  takeOut(html: EditorHtml) {
    const { doc } = view.state;
    const sent = fromHtml(html).content;
    const end = sent.findDiffStart(doc.content) ?? doc.content.size;
    const rest = doc.cut(end);
    // True when the content still begins with all that was sent.
    const isBehind = end >= sent.size - 1;
    commands.setContent(isBehind && rest.textContent.trim() ? toHtml(rest) : '');
  },
  /**
   * Changes only what differs, as a step that can be undone. Does nothing when the text has changed
   * since the given version; the app will hear of that change.
   */
  changeContent(html: EditorHtml, version: number) {
    if (!isLatest(version)) return;
    const { tr, doc } = view.state;
    const changed = fromHtml(html);
    const start = doc.content.findDiffStart(changed.content);
    const ends = doc.content.findDiffEnd(changed.content);
    if (start === null || !ends) return;
    // What stands twice in a row counts as the same from either side.
    const overlap = Math.max(0, start - Math.min(ends.a, ends.b));
    const end = ends.b + overlap;
    tr.replace(start, ends.a + overlap, changed.slice(start, end));
    tr.setSelection(Selection.near(tr.doc.resolve(end), -1));
    view.dispatch(tr.scrollIntoView());
  },
  /** Puts a chip in place of what was typed for it; writing goes on behind the chip. */
  replaceTyped(typed: string, chip: EditorHtml) {
    const { tr, doc, selection } = view.state;
    const place = findTyped(doc, typed, selection.head);
    if (!place) return;
    tr.replace(place.from, place.to, Slice.maxOpen(fromHtml(chip).content));
    tr.setSelection(Selection.near(tr.doc.resolve(tr.mapping.map(place.to)), -1));
    view.dispatch(tr.scrollIntoView());
  },
  /** Inserts lines above what is written, without moving the cursor. */
  putBefore(html: EditorHtml, linesAbove: number) {
    const { tr, doc } = view.state;
    const { content } = fromHtml(html);
    const above = doc.children.slice(0, linesAbove);
    const place = above.reduce((size, line) => size + line.nodeSize, 0);
    if (isEmpty(doc)) tr.replaceWith(0, doc.content.size, content);
    else tr.insert(place, content);
    // Who takes a letter back doesn't mean these lines.
    view.dispatch(tr.setMeta('addToHistory', false));
  },
  insertText(text: string) {
    tellApp({ type: 'input', inputType: 'insertText', data: text });
    view.dispatch(insertBehind().insertText(text).scrollIntoView());
  },
  insertHtml(html: EditorHtml) {
    const { content } = fromHtml(html);
    view.dispatch(insertBehind().replaceSelection(Slice.maxOpen(content)).scrollIntoView());
  },
  insertLink(title: string, href: string) {
    const link = schema.text(title, [schema.marks.a!.create({ href })]);
    const { tr, doc, selection } = view.state;
    const isSelected = doc.textBetween(selection.from, selection.to) === title;
    const place = isSelected ? tr : insertBehind();
    view.dispatch(place.replaceSelectionWith(link, false).scrollIntoView());
  },
  toggleFormat(format: TextFormat) {
    toggleFormat(format)(view.state, view.dispatch);
  },
  settle() {
    readPendingChange();
    tellApp({ type: 'settled' });
  },
  focus: () => view.focus(),
  blur: () => view.dom.blur(),
};

export type PageCommand = typeof commands;

Object.assign(window, { editor: commands });

new ResizeObserver(() => tellApp({ type: 'height', height: view.dom.offsetHeight })).observe(
  view.dom,
);
view.dom.addEventListener('focus', () => tellApp({ type: 'focus' }));
view.dom.addEventListener('blur', () => tellApp({ type: 'blur' }));
tellApp({ type: 'ready' });
