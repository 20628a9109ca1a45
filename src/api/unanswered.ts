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

/** Since when something may be stored at the place that nobody here knows of. */
export const getUnansweredSince = async (place: string) => (await read())[place];

export const noteUnanswered = (place: string, since: number) =>
  change((before) => ({ ...before, [place]: since }));

export const forgetUnanswered = (place: string) =>
  change(({ [place]: _answered, ...others }) => others);
