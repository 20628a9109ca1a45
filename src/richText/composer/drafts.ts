import { getStorageData, setStorageData } from '@/api/storage';
import type { SentText } from '@/data/richText/sentText';

import type { EditorHtml } from './editorTypes';

/** Below a post or, with its id, a comment. */
export const getCommentDraftKey = (communityId: number, postId: number, commentId?: number) =>
  ['comment', communityId, postId, commentId].filter((part) => part !== undefined).join('-');

/**
 * A chat room's id, followed by that of a thread's first message, or one of the keys above. Links
 * name rooms too, and the app's own values lie in the same store: a made-up room must not get at them.
 */
const DRAFT_KEY = /^([\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}(-\w+)?|comment(-\d+){2,3})$/i;

/** What the device did not take, such as with its store full, lasts as long as the app runs. */
const unstored = new Map<string, EditorHtml>();

export async function getDraftText(key: string) {
  if (!DRAFT_KEY.test(key)) return null;
  const stored = await getStorageData<EditorHtml>(key);
  return unstored.get(key) ?? stored;
}

export async function setDraftText(key: string, text: EditorHtml) {
  if (!DRAFT_KEY.test(key)) return;
  try {
    await setStorageData(key, text);
    unstored.delete(key);
  } catch {
    unstored.set(key, text);
  }
}

const getSentKey = (key: string) => `${key}-sent`;

/** The messages that were on their way when the text was last kept. */
export async function getSentTexts(key: string): Promise<SentText[]> {
  if (!DRAFT_KEY.test(key)) return [];
  const stored = await getStorageData<(SentText | EditorHtml)[]>(getSentKey(key));
  // Releases up to 3.63 kept the texts alone: nothing stored can be known for one of them.
  return (stored ?? []).map((text) =>
    typeof text === 'string' ? { body: text, attachments: [], sentAt: Infinity } : text,
  );
}

export const setSentTexts = async (key: string, texts: SentText[]) => {
  if (DRAFT_KEY.test(key)) await setStorageData(getSentKey(key), texts);
};
