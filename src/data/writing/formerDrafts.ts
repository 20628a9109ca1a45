import { getStorageData, setStorageData } from '@/api/storage';

import { getDraftKey } from './places';
import type { Written } from './records';

/** Links name rooms, too: a made-up one must not get at what else the app stores. */
const ROOM = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}(-\d+)?$/i;

/** What releases up to 3.63 have kept: the text of a room or thread under its own name, and one post. */
export async function readFormerDraft(place: string): Promise<Written | undefined> {
  if (/^post-\d+$/.test(place)) return takeFormerPost(place);
  const text = ROOM.test(place) && (await getStorageData<string>(place));
  return text ? { text, files: [] } : undefined;
}

type FormerPost = { postName: string; postBody: string; spaceId: string };

/** All communities shared it: the first that asks for it takes it. */
async function takeFormerPost(place: string): Promise<Written | undefined> {
  const former = await getStorageData<FormerPost>('post-draft');
  if (!former?.postName && !former?.postBody) return undefined;
  const { postName: title, postBody: text, spaceId } = former;
  const written = { text, files: [], post: { title, spaceId: Number(spaceId) || undefined } };
  await setStorageData(getDraftKey(place), written);
  await setStorageData('post-draft', null);
  return written;
}
