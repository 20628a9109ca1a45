import type { ActiveFormat, EditorHtml } from '../editorTypes';

/** What the editor's page tells the app. */
export type PageMessage =
  | { type: 'ready' }
  | {
      type: 'content';
      html: EditorHtml;
      /** Grows with each change, so that an answer to this one can be told from a late one. */
      version: number;
      /** The app itself has replaced the content. */
      isFromApp: boolean;
    }
  | { type: 'input'; inputType: string; data: string | null }
  | { type: 'formats'; active: ActiveFormat[] }
  | { type: 'height'; height: number }
  /** All that was typed before `settle` was asked for has been told. */
  | { type: 'settled' }
  | { type: 'focus' }
  | { type: 'blur' };
