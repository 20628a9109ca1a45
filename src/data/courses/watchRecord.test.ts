import AsyncStorage from '@react-native-async-storage/async-storage';

import { addWatchedPart, hasWatchedEnough, readWatchRecord, saveVideoTime } from './watchRecord';

const watch = async (lessonId: number, from: number, to: number) => {
  const record = await readWatchRecord(lessonId);
  for (let progress = from; progress <= to; progress += 0.5) {
    addWatchedPart(lessonId, record, progress);
  }
  return record;
};

test.each([
  ['from the start to 89 %', 0, 89, true],
  ['from the start to 85 %', 0, 85, false],
  ['only its end', 90, 100, false],
])('a video seen %s', async (_what, from, to, isEnough) => {
  expect(hasWatchedEnough(await watch(from + to, from, to))).toBe(isEnough);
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
