/*
 * Checks how texts whose sending outlived a run are reported and given back. Each test stores a
 * draft under its place's key as an ended run would have left it, then reads it back through the
 * store. Finders and senders are passed in as plain functions, so a test decides whether a text
 * has arrived, failed or is still on its way. Store and storage are shared by the tests, so each
 * one uses places of its own.
 */
import { renderHook } from '@testing-library/react-native';

import { setStorageData } from '@/api/storage';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { write } from '@/testing/outgoing';

import { takeLeftSendings } from './leftSendings';
import { getDraftKey } from './places';
import { sendDraft, takeBackLastRun } from './sending';
import { changeDraft, getDraft, readDraft } from './store';
import { useSeen } from './useSeen';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/device/toast/showToast');

const texts = async () => (await takeLeftSendings()).map(({ text }) => text);

/** As the ended run leaves it. */
async function leave(place: string, text: string) {
  const sent = [{ ...write(text), text, place, key: text }];
  await setStorageData(getDraftKey(place), { text: '', files: [], aside: [], sent });
}

test('what was on its way when the app ended is told once, whatever becomes of it', async () => {
  await leave('a room', 'Yes');
  await leave('support', 'It hums.');
  await readDraft('another room');
  changeDraft('another room', (draft) => ({ ...draft, text: 'On its way now' }));
  // A promise that never settles keeps this text on its way in the present run, so the list below
  // must leave it out.
  void sendDraft('another room', () => new Promise(() => {}));
  expect((await texts()).sort()).toEqual(['It hums.', 'Yes']);
  expect(await texts()).toEqual([]);

  // Whoever comes to see finds nothing there when it has arrived.
  await takeBackLastRun('support', async () => ({ id: 1 }));
  expect(showToast).toHaveBeenLastCalledWith(t('errors.hasArrived'));

  // The next sending of the same words is another one.
  await takeBackLastRun('a room', async () => undefined);
  // The finder gave nothing, so the words are back in the draft and can be sent again.
  void sendDraft('a room', () => new Promise(() => {}));
  expect(getDraft('a room')?.sent).toEqual([expect.not.objectContaining({ isTold: true })]);
});

test('what came back is told at the next start, unless the member has seen it in its place', async () => {
  await readDraft('a room that was left');
  const words = 'The doctor comes at nine';
  changeDraft('a room that was left', (draft) => ({ ...draft, text: words }));
  await sendDraft('a room that was left', async () => Promise.reject(new Error('No')));
  // This run has told it by an alert.
  expect(await texts()).toEqual([]);

  const { missed = [], ...draft } = getDraft('a room that was left')!;
  // Another key makes the failure look like one of an earlier run; under its own key it counts as
  // told already.
  const former = { ...draft, missed: missed.map((one) => ({ ...one, key: 'former' })) };
  // Both places hold the same words, so a single entry below shows that only the seen one was
  // dropped.
  for (const place of ['unseen', 'seen']) await setStorageData(getDraftKey(place), former);
  await readDraft('seen');
  renderHook(() => useSeen('seen'));
  expect(await texts()).toEqual([words]);
  expect(await texts()).toEqual([]);
});

test('who changes words that turn out late to have arrived hears of it, and keeps the new ones', async () => {
  jest.useFakeTimers();
  await leave('slow', 'See you Fridy');
  await readDraft('slow');
  // Not awaited yet: the finder waits on a fake timer, which moves only by the advances below.
  const isOver = takeBackLastRun('slow', async () => {
    await new Promise((resolve) => setTimeout(resolve, 7000));
    return { id: 1 };
  });
  await jest.advanceTimersByTimeAsync(5000);
  expect(getDraft('slow')?.text).toBe('See you Fridy');
  changeDraft('slow', (draft) => ({ ...draft, text: 'See you Friday' }));
  // 5000 and 2000 reach the finder's 7000, so it answers after the words were changed.
  await jest.advanceTimersByTimeAsync(2000);
  await isOver;
  expect(showToast).toHaveBeenLastCalledWith(t('errors.hasArrived'));
  expect(getDraft('slow')?.text).toBe('See you Friday');
  jest.useRealTimers();
});
