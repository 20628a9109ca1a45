import { getStorageData, setStorageData } from '@/api/storage';
import { parseJson } from '@/utils/parseJson';

/** A video is watched when most of its parts have played; jumping to its end isn't enough. */
const PARTS = 30;
const PARTS_TO_WATCH = 27;

/** In seconds. Players report a few times a second; whatever is further apart was a jump. */
const LONGEST_STEP = 2;

export type WatchRecord = {
  /** Where the member stopped, in seconds. */
  startTime: number;
  /** The numbers of the parts that the member has seen, in the order in which they were. */
  parts: number[];
  /** What the player reported last, since the record was read. */
  latest?: Moment;
};

type Moment = {
  /** In percent of the whole video. */
  progress: number;
  /** In seconds. */
  currentTime: number;
};

const getPartsKey = (lessonId: number) => `lesson-${lessonId}-progress`;
const getTimeKey = (lessonId: number) => `lesson-${lessonId}-video-time`;

export const hasWatchedEnough = ({ parts }: WatchRecord) => parts.length >= PARTS_TO_WATCH;

/** What this device knows of the lesson's video. */
export async function readWatchRecord(lessonId: number): Promise<WatchRecord> {
  const [time, parts] = await Promise.all([
    readText(getTimeKey(lessonId)),
    readText(getPartsKey(lessonId)),
  ]);
  const seconds = Number(time);
  return {
    startTime: Number.isFinite(seconds) ? seconds : 0,
    parts: Array.isArray(parts) ? parts : [],
  };
}

/** The values are JSON within JSON. One that can't be read is as good as none. */
async function readText(key: string): Promise<unknown> {
  try {
    const text = await getStorageData<string>(key);
    return text === null ? null : parseJson(String(text), `The stored value of "${key}"`);
  } catch {
    return null;
  }
}

/** Remembers that the member has seen the video up to here since the last report. */
export function addWatchedParts(lessonId: number, record: WatchRecord, moment: Moment) {
  const { latest = moment, parts } = record;
  record.latest = moment;
  const step = moment.currentTime - latest.currentTime;
  // A short or fast video passes several parts between two reports.
  const start = step > 0 && step <= LONGEST_STEP ? latest : moment;
  const countBefore = parts.length;
  for (let part = getPart(start); part <= getPart(moment); part++) {
    if (!parts.includes(part)) parts.push(part);
  }
  if (parts.length > countBefore) save(getPartsKey(lessonId), parts);
}

const getPart = ({ progress }: Moment) => Math.floor(progress / (100 / PARTS));

export const saveVideoTime = (lessonId: number, seconds: number) =>
  save(getTimeKey(lessonId), seconds);

function save(key: string, value: unknown) {
  setStorageData(key, JSON.stringify(value)).catch((error) =>
    console.warn(`Error saving "${key}":`, error),
  );
}
