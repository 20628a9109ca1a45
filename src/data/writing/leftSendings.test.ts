import { setStorageData } from '@/api/storage';
import { write } from '@/testing/outgoing';

import { takeLeftSendings } from './leftSendings';
import { sendDraft } from './outbox';
import { getDraftKey } from './places';
import { changeDraft, readDraft } from './store';

const texts = async () => (await takeLeftSendings()).map(({ text }) => text).sort();

/** As the ended run leaves it. */
const leave = (place: string, text: string, state: 'sending' | 'unsent', isTold = false) =>
  setStorageData(getDraftKey(place), {
    text: '',
    files: [],
    outbox: [{ ...write(text), text, place, key: '1', state, isTold }],
  });

test('what the last run has left is told once, unless its alert was there to see', async () => {
  await leave('a room', 'Yes', 'sending');
  await leave('support', 'It hums.', 'unsent');
  await leave('seen', 'Refused', 'unsent', true);
  await readDraft('another room');
  changeDraft('another room', (draft) => ({ ...draft, text: 'Refused now, by an alert' }));
  await sendDraft('another room', async () => Promise.reject(new Error('No')));
  expect(await texts()).toEqual(['It hums.', 'Yes']);
  expect(await texts()).toEqual([]);
});
