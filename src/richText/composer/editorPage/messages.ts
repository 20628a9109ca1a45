import type { ActiveFormat, EditorHtml } from '../editorTypes';

/**
 * The number of the last text that the app has put into the page. Both take a moment to hear of each
 * other: a message from before the latest one says nothing about the text that the app has by now.
 */
type LastSeen = number;

/** What the editor's page tells the app. */
export type PageMessage =
  | { type: 'ready' }
  | {
      type: 'content';
      html: EditorHtml;
      /** It is what the app itself has put in. */
      isFromApp: boolean;
      seen: LastSeen;
    }
  | { type: 'input'; inputType: string; data: string | null }
  | { type: 'formats'; active: ActiveFormat[] }
  | { type: 'textSelected' }
  | { type: 'textDeselected' }
  | { type: 'height'; height: number }
  /** All that was typed before `settle` was asked for has been told. */
  | { type: 'settled'; seen: LastSeen }
  | { type: 'focus' }
  | { type: 'blur' };
