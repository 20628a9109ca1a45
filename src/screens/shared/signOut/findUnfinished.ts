import AsyncStorage from '@react-native-async-storage/async-storage';

import { getStorageData } from '@/api/storage';
import type { PostDetails } from '@/data/posts/written';

/** The places of each kind where a member writes. */
const KINDS = {
  posts: /^(post-draft|(image-)?post(-\d+)+)$/,
  comments: /^comment(-\d+){2,3}$/,
  messages: /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}(-\d+)?$/i,
  supportRequests: /^support-request$/,
  invitations: /^invitations-\d+$/,
  lives: /^live-\d+$/,
  quizzes: /^quiz-\d+-progress$/,
};

type UnfinishedKind = keyof typeof KINDS;

const kinds = Object.keys(KINDS) as UnfinishedKind[];

type Fields = Partial<
  Record<'postName' | 'postBody' | 'text' | 'name' | 'description', string> &
    Record<'files' | 'sent' | 'aside', unknown[]> & { post: PostDetails; choices: Fields }
>;

const hasWords = (stored: string | unknown[] | Fields | null | undefined): boolean => {
  if (!stored) return false;
  if (typeof stored === 'string') return stored.trim() !== '';
  if (Array.isArray(stored)) return stored.length > 0;
  const { postName, postBody, text, name, description, choices } = stored;
  const { files, sent, aside, post: { title, arrangement } = {} } = stored;
  return [
    postName,
    postBody,
    text,
    name,
    description,
    choices,
    files,
    sent,
    aside,
    title,
    arrangement?.images,
  ].some(hasWords);
};

/** How much of each kind the member has begun and not sent. It would go with the session. */
export async function findUnfinished(): Promise<[UnfinishedKind, number][]> {
  const keys = await AsyncStorage.getAllKeys();
  const entries = keys
    .map((key) => ({ key, place: key.replace(/^draft |-(files|sent)$/g, '') }))
    .filter(({ place }) => kinds.some((kind) => KINDS[kind].test(place)))
    // Former releases kept a draft in pieces, which count until it has a record.
    .filter(({ key, place }) => key === `draft ${place}` || !keys.includes(`draft ${place}`));
  const places = await Promise.all(
    entries.map(async ({ key, place }) => (hasWords(await getStorageData(key)) ? place : [])),
  );
  const unfinished = [...new Set(places.flat())];
  return kinds
    .map((kind): [UnfinishedKind, number] => [
      kind,
      unfinished.filter((place) => KINDS[kind].test(place)).length,
    ])
    .filter(([, count]) => count > 0);
}
