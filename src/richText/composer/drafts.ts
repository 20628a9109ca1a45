import { getStorageData, setStorageData } from '@/api/storage';

import type { EditorHtml } from './editorTypes';

/**
 * A chat room's id, followed by that of a thread's first message. Links name rooms too, and the
 * app's own values lie in the same store: a made-up room must not get at them.
 */
const DRAFT_KEY = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}(-\w+)?$/i;

export const getDraftText = async (key: string) =>
  DRAFT_KEY.test(key) ? getStorageData<EditorHtml>(key) : null;

export const setDraftText = async (key: string, text: EditorHtml) => {
  if (DRAFT_KEY.test(key)) await setStorageData(key, text);
};
