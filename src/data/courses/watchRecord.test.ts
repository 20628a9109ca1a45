import AsyncStorage from '@react-native-async-storage/async-storage';

import { addWatchedParts, hasWatchedEnough, readWatchRecord, saveVideoTime } from './watchRecord';

/** Plays a video of the given seconds, reported twice a second. */
const watch = async (lessonId: number, from: number, to: number, duration = 100) => {
  const record = await readWatchRecord(lessonId);
  const step = 50 / duration;
  for (let progress = from; progress <= to; progress += step) {
    const currentTime = (progress / 100) * duration;
    addWatchedParts(lessonId, record, { progress, currentTime });
  }
  return record;
};

test.each([
  ['a video seen from its start to 89 %', 0, 89, 100, true],
  ['one seen to 85 %', 0, 85, 100, false],
  ['one of which only the end was seen', 90, 100, 100, false],
  ['a short one seen as a whole', 0, 100, 5, true],
])('%s', async (_what, from, to, duration, isEnough) => {
  expect(hasWatchedEnough(await watch(from + to, from, to, duration))).toBe(isEnough);
});

test('what a jump leaves out was not seen', async () => {
  const record = await readWatchRecord(1);
  for (const progress of [0, 50, 100]) {
    addWatchedParts(1, record, { progress, currentTime: progress });
  }
  expect(record.parts).toEqual([0, 15, 30]);
});

test('what was seen and the place in the video outlive the app', async () => {
  await watch(7, 0, 9);
  saveVideoTime(7, 12.5);
  expect(await AsyncStorage.getItem('lesson-7-progress')).toBe('"[0,1,2]"');
  expect(await AsyncStorage.getItem('lesson-7-video-time')).toBe('"12.5"');
  const record = await watch(7, 10, 89);
  expect([record.startTime, hasWatchedEnough(record)]).toEqual([12.5, true]);
});

test('values that can’t be read count as none', async () => {
  await AsyncStorage.setItem('lesson-8-progress', '"[0,"');
  await AsyncStorage.setItem('lesson-8-video-time', '{');
  expect(await readWatchRecord(8)).toEqual({ startTime: 0, parts: [] });
});
