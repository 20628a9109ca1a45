import { getStorageData, setStorageData } from './storage';

/** By the places that something was sent to, when that was. */
type Times = Partial<Record<string, number>>;

const STORAGE_KEY = 'unanswered-creations';

let times: Promise<Times> | undefined;

/** The member may try again after the app has ended. */
const read = () =>
  (times ??= getStorageData<Times>(STORAGE_KEY)
    .catch(() => null)
    .then((stored) => stored ?? {}));

const change = (getTimes: (before: Times) => Times) => {
  times = read().then(getTimes);
  times.then((changed) => setStorageData(STORAGE_KEY, changed)).catch(() => {});
};

/** Whoever writes the same words later than that, such as "Yes" in a chat, means them anew. */
const SAME_TRY_MS = 60 * 60_000;

/** Since when something may be stored at the place that nobody here knows of. */
export async function getUnansweredSince(place: string) {
  const since = (await read())[place];
  return since && since > Date.now() - SAME_TRY_MS ? since : undefined;
}

export const noteUnanswered = (place: string, since: number) =>
  change((before) => ({ ...before, [place]: since }));

export async function forgetUnanswered(place: string) {
  if ((await read())[place]) change(({ [place]: _answered, ...others }) => others);
}
