import { act, renderHook } from '@testing-library/react-native';

import { setStorageData } from '@/api/storage';
import { sendDraft } from '@/data/writing/outbox';
import { inFront } from '@/data/writing/outgoing';
import { getDraftKey } from '@/data/writing/places';
import { changeDraft, readDraft } from '@/data/writing/store';
import { showAlert } from '@/device/alert/alert';
import { write } from '@/testing/outgoing';

import { useUnsentNotice } from './useUnsentNotice';

const mockOpenTarget = jest.fn();
jest.mock('./pendingTarget', () => ({ useOpenTarget: () => mockOpenTarget }));
jest.mock('@/data/session/UserSessionContext', () => ({
  useUserSession: () => ({ communities: [{ id: 2 }] }),
}));
jest.mock('@/device/alert/alert');

/** Titles and texts since the last call. */
const told = () =>
  jest
    .mocked(showAlert)
    .mock.calls.splice(0)
    .map(([title, text]) => `${title} | ${text}`);
const wait = () => act(() => jest.advanceTimersByTimeAsync(3000));

/** Ana's chat, in which the member writes. */
const target = { screen: 'ChatRoomScreen', params: { chatRoom: { uuid: 'ana' } } } as const;
const anasChat = { place: 'ana', name: 'Ana', communityId: 2, target };

test('words that fail out of sight are told once, with the way back; so is what a run has left', async () => {
  jest.useFakeTimers();
  const left = { ...write('It hums.'), place: 'support', state: 'sending' };
  await setStorageData(getDraftKey('support'), { text: '', files: [], outbox: [left] });
  renderHook(useUnsentNotice);
  await wait();
  expect(told()).toEqual(['Not sent | It hums.']);

  let refuse = () => {};
  const send = async (text: string) => {
    changeDraft('ana', (draft) => ({ ...draft, text }));
    const answer = new Promise((_resolve, reject) => (refuse = () => reject(new Error('No'))));
    void sendDraft('ana', () => answer);
  };
  await readDraft('ana');
  inFront.current = anasChat;
  await send('Seen');
  refuse();
  await wait();
  expect(told()).toEqual([]);

  await send('At five');
  inFront.current = undefined;
  refuse();
  await wait();
  expect(told()).toEqual(['Not sent | Ana: Seen\n\nAna: At five']);
  jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.();
  expect(mockOpenTarget).toHaveBeenCalledWith(target, { id: 2 });
});
