/*
 * Fills the given ref with the calls by which code outside the editor reads and changes its text.
 * Reading and replacing the whole text are handed in, and the other calls go to the page's
 * control, where commands wait until the page has started.
 */
import { type RefObject, useImperativeHandle } from 'react';

import type { EditorHandle } from '../editorTypes';
import type { EditorPageControl } from './usePageCommands';

/** Lets the composer and its screen drive the editor. */
export const useEditorHandle = (
  handle: RefObject<EditorHandle | null>,
  { run, focus, settle }: EditorPageControl,
  { getContentHTML, setContentHTML }: Pick<EditorHandle, 'getContentHTML' | 'setContentHTML'>,
) =>
  useImperativeHandle(handle, () => ({
    getContentHTML,
    setContentHTML,
    settle,
    insertText(text) {
      run('insertText', text);
      focus();
    },
    // Unlike insertText and toggleFormat, this and insertLink do not ask for the focus afterwards.
    insertHTML: (html) => run('insertHtml', html),
    insertLink: (title, address) => run('insertLink', title, address),
    toggleFormat(format) {
      run('toggleFormat', format);
      focus();
    },
    focusContentEditor: focus,
    blurContentEditor: () => run('blur'),
  }));
