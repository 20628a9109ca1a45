import AsyncStorage from '@react-native-async-storage/async-storage';

import { getStorageData } from '@/api/storage';

type Stored = Partial<Record<'postName' | 'postBody' | 'text', string>>;

/** What lies on the device under which key, and the fields that hold words. */
const places = [
  { kind: 'posts', key: /^(post-draft|image-post-\d+)$/ },
  // A text, what is attached to it, and what is on its way.
  { kind: 'comments', key: /^(comment(?:-\d+){2,3})(?:-files|-sent)?$/ },
  {
    kind: 'messages',
    key: /^([\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}(?:-\d+)?)(?:-files|-sent)?$/i,
  },
  { kind: 'supportRequests', key: /^(support-request)(?:-files)?$/ },
  { kind: 'quizzes', key: /^(quiz-\d+-progress)$/ },
] as const;

export type UnfinishedKind = (typeof places)[number]['kind'];

const hasWords = (stored: string | unknown[] | Stored | null) => {
  if (typeof stored === 'string' || Array.isArray(stored)) return stored.length > 0;
  return [stored?.postName, stored?.postBody, stored?.text].some((text) => text?.trim());
};

/** How much of each kind the member has begun and not sent. It would go with the session. */
export async function findUnfinished(): Promise<[UnfinishedKind, number][]> {
  const keys = await AsyncStorage.getAllKeys();
  const count = async ({ kind, key: pattern }: (typeof places)[number]) => {
    const matches = keys.flatMap((key) => {
      const place = pattern.exec(key)?.[1];
      return place ? [{ key, place }] : [];
    });
    const found = await Promise.all(
      matches.map(async ({ key, place }) =>
        hasWords(await getStorageData<string | unknown[] | Stored>(key)) ? place : [],
      ),
    );
    return [kind, new Set(found.flat()).size] as [UnfinishedKind, number];
  };
  return (await Promise.all(places.map(count))).filter(([, number]) => number > 0);
}
