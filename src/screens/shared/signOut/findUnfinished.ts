import AsyncStorage from '@react-native-async-storage/async-storage';

import { getStorageData } from '@/api/storage';
import type { PostDetails } from '@/data/posts/written';

/** The places of each kind where a member writes; all others are rooms, whose ids have any form. */
const KINDS = {
  posts: /^(post-draft|(image-)?post(-\d+)+)$/,
  comments: /^comment(-\d+){2,3}$/,
  messages: /^([\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}(-\d+)?|agent-chat(-\d+){2})$/i,
  supportRequests: /^support-request$/,
  invitations: /^invitations-\d+$/,
  lives: /^live-\d+$/,
  quizzes: /^quiz-\d+-progress$/,
};

type UnfinishedKind = keyof typeof KINDS;

const kinds = Object.keys(KINDS) as UnfinishedKind[];

type Fields = Partial<
  Record<'postName' | 'postBody' | 'text' | 'name' | 'description', string> &
    Record<'files' | 'outbox', unknown[]> & { post: PostDetails; edit: Fields; choices: Fields }
>;

const hasWords = (stored: string | unknown[] | Fields | null | undefined): boolean => {
  if (!stored) return false;
  if (typeof stored === 'string') return stored.trim() !== '';
  if (Array.isArray(stored)) return stored.length > 0;
  const { postName, postBody, text, name, description, files, outbox, edit, choices } = stored;
  const { title, arrangement } = stored.post ?? {};
  const texts = [postName, postBody, text, name, description, title];
  return [...texts, files, outbox, edit, choices, arrangement?.images].some(hasWords);
};

const getPlace = (key: string) => key.replace(/^draft /, '');

const getKind = (key: string) =>
  kinds.find((kind) => KINDS[kind].test(getPlace(key))) ??
  (key === getPlace(key) ? undefined : 'messages');

/** How much of each kind the member has begun and not sent. It would go with the session. */
export async function findUnfinished(): Promise<[UnfinishedKind, number][]> {
  const keys = await AsyncStorage.getAllKeys();
  const unfinished = await Promise.all(
    keys
      .filter(getKind)
      // What former releases have kept counts until the place has a draft.
      .filter((key) => key !== getPlace(key) || !keys.includes(`draft ${key}`))
      .map(async (key) => (hasWords(await getStorageData(key)) ? getKind(key) : undefined)),
  );
  return kinds
    .map((kind): [UnfinishedKind, number] => [
      kind,
      unfinished.filter((one) => one === kind).length,
    ])
    .filter(([, count]) => count > 0);
}
