import { getStorageData, setStorageData } from '@/api/storage';
import { parseJson } from '@/utils/parseJson';

/** A video counts as watched by its parts, so that a jump to its end does not. */
const PARTS = 30;
const PARTS_TO_WATCH = 27;

export type WatchRecord = {
  /** Where the member stopped, in seconds. */
  startTime: number;
  /** The numbers of the parts that the member has seen, in the order in which they were. */
  parts: number[];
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

/** Remembers the part of the video that lies at the percentage. */
export function addWatchedPart(lessonId: number, record: WatchRecord, progress: number) {
  const part = Math.floor(progress / (100 / PARTS));
  if (record.parts.includes(part)) return;
  record.parts.push(part);
  save(getPartsKey(lessonId), record.parts);
}

export const saveVideoTime = (lessonId: number, seconds: number) =>
  save(getTimeKey(lessonId), seconds);

function save(key: string, value: unknown) {
  setStorageData(key, JSON.stringify(value)).catch((error) =>
    console.warn(`Error saving "${key}":`, error),
  );
}
