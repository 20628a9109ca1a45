import { baseKeymap } from 'prosemirror-commands';
import { history, redo, undo } from 'prosemirror-history';
import { keymap } from 'prosemirror-keymap';
import { Slice } from 'prosemirror-model';
import { type Command, EditorState, Selection } from 'prosemirror-state';
import { EditorView } from 'prosemirror-view';

import type { EditorHtml } from '../editorTypes';
import { getActiveFormats, toggleFormat } from './formats';
import { fromHtml, isEmpty, toHtml } from './html';
import { keepOutOfChips } from './keepOutOfChips';
import type { PageMessage } from './messages';
import { schema } from './schema';

type AppBridge = { postMessage: (text: string) => void };

export const tellApp = (message: PageMessage) =>
  (window as unknown as { ReactNativeWebView?: AppBridge }).ReactNativeWebView?.postMessage(
    JSON.stringify(message),
  );

const insertBreak: Command = ({ tr }, dispatch) => {
  dispatch?.(tr.replaceSelectionWith(schema.nodes.br!.create()).scrollIntoView());
  return true;
};

const plugins = [
  history(),
  keymap({
    'Mod-z': undo,
    'Mod-y': redo,
    'Mod-Shift-z': redo,
    'Mod-b': toggleFormat('bold'),
    'Mod-i': toggleFormat('italic'),
    'Mod-u': toggleFormat('underline'),
    'Shift-Enter': insertBreak,
  }),
  keymap(baseKeymap),
  keepOutOfChips,
];

/** With nothing to undo. */
export const createState = (html: EditorHtml) => {
  const doc = fromHtml(html);
  return EditorState.create({ doc, selection: Selection.atEnd(doc), plugins });
};

const toLines = (text: string) => {
  const lines = text
    .split(/\r\n?|\n/)
    .map((line) => schema.nodes.line!.create(null, line ? schema.text(line) : null));
  return Slice.maxOpen(schema.nodes.doc!.create(null, lines).content);
};

let copied = { text: '', slice: Slice.empty };

let seen = 0;
export const getSeen = () => seen;
export const noteSeen = (change: number) => void (seen = change);

export function reportContent({ isFromApp }: { isFromApp: boolean }) {
  tellApp({ type: 'content', html: toHtml(view.state.doc), isFromApp, seen });
}

let reportedFormats = '';
function reportFormats() {
  const active = getActiveFormats(view.state);
  if (active.join() === reportedFormats) return;
  reportedFormats = active.join();
  tellApp({ type: 'formats', active });
}

const content = document.getElementById('content')!;

// In front of the editor's own listeners: the app hears of a letter before it hears of the new text.
content.addEventListener('input', (event) => {
  const { inputType, data } = event as InputEvent;
  tellApp({ type: 'input', inputType, data });
});

export const view: EditorView = new EditorView(
  { mount: content },
  {
    state: createState(''),
    attributes: ({ doc }): Record<string, string> => ({
      autocapitalize: 'on',
      autocorrect: 'on',
      spellcheck: 'true',
      ...(isEmpty(doc) && { 'data-empty': '' }),
    }),
    dispatchTransaction(transaction) {
      view.updateState(view.state.apply(transaction));
      if (transaction.docChanged) reportContent({ isFromApp: false });
      reportFormats();
    },
    // A letter typed over several lines is no input of the browser's: the editor puts it in.
    handleTextInput(_view, _from, _to, data) {
      if (window.event?.type === 'keypress') {
        tellApp({ type: 'input', inputType: 'insertText', data });
      }
    },
    clipboardTextSerializer(slice) {
      const text = slice.content.textBetween(0, slice.content.size, '\n', '\n');
      copied = { text, slice };
      return text;
    },
    handlePaste({ state, dispatch }, { clipboardData }) {
      const text = clipboardData?.getData('text/plain') ?? '';
      // A picture has none, and takes no other text's place.
      if (!text) return true;
      // What was copied here keeps its links and mentions, unless it is pasted as plain text.
      const isOwn = text === copied.text && clipboardData?.types.includes('text/html');
      const slice = isOwn ? copied.slice : toLines(text);
      dispatch(state.tr.replaceSelection(slice).scrollIntoView());
      return true;
    },
    // It would bring the markup of other pages along.
    handleDrop: () => true,
  },
);

/** Android keeps a change back for a moment. */
export function readPendingChange() {
  const { domObserver } = view as unknown as { domObserver: { forceFlush: () => void } };
  domObserver.forceFlush();
}

// Enter would bring back the letter just deleted.
content.addEventListener('keydown', ({ key }) => key === 'Enter' && readPendingChange(), true);
