import { act, renderHook } from '@testing-library/react-native';

import { getStorageData, setStorageData } from '@/api/storage';
import { sendDraft } from '@/data/writing/outbox';
import { inFront, unsentNotice } from '@/data/writing/outgoing';
import { getDraftKey } from '@/data/writing/places';
import type { Draft } from '@/data/writing/records';
import { changeDraft, readDraft } from '@/data/writing/store';
import { showAlert } from '@/device/alert/alert';
import { isTyping } from '@/device/softKeyboard/isTyping';
import { getScreenInFront } from '@/routes/getScreenInFront';
import { write } from '@/testing/outgoing';

import { useUnsentNotice } from './useUnsentNotice';

const mockOpenTarget = jest.fn();
const mockShowSheet = jest.fn();
jest.mock('./pendingTarget', () => ({ useOpenTarget: () => mockOpenTarget }));
jest.mock('@/components/sheets/useCustomActionSheet', () => ({
  useCustomActionSheet: () => ({ showActionSheet: mockShowSheet }),
}));
jest.mock('@/data/session/UserSessionContext', () => ({
  useUserSession: () => ({ communities: [{ id: 2 }], chosenCommunityId: 2 }),
}));
jest.mock('@/device/alert/alert');
jest.mock('@/device/softKeyboard/isTyping', () => ({ isTyping: jest.fn() }));
jest.mock('@/routes/getScreenInFront');

/** What the notices since the last call have said. */
const told = () =>
  jest
    .mocked(showAlert)
    .mock.calls.splice(0)
    .map(([, text]) => text);
const wait = () => act(() => jest.advanceTimersByTimeAsync(3000));

const getTarget = (uuid: string) =>
  ({ screen: 'ChatRoomScreen', params: { chatRoom: { uuid } } }) as const;

/** Sends from a chat. Gives what makes that fail. */
async function send(place: string, text: string) {
  inFront.current = { place, name: `Chat ${place}` };
  jest.mocked(getScreenInFront).mockReturnValue({ target: getTarget(place) });
  await readDraft(place);
  changeDraft(place, (draft) => ({ ...draft, text }));
  return new Promise<() => void>((resolve) => {
    const submit = () =>
      new Promise((_resolve, reject) => resolve(() => reject(new Error('No line'))));
    void sendDraft(place, submit);
  });
}

test('words that fail out of sight are told once, with the way back; so is what a run has left', async () => {
  jest.useFakeTimers();
  const left = { ...write('It hums.'), place: 'support', state: 'sending', choices: {} };
  await setStorageData(getDraftKey('support'), { text: '', files: [], outbox: [left] });
  renderHook(useUnsentNotice);
  unsentNotice.tellSoon();
  await wait();
  expect(told()).toEqual(['It hums.']);
  // The next run leaves the form alone, which may have been changed or emptied by then.
  const kept = await getStorageData<Draft>(getDraftKey('support'));
  expect(kept?.outbox).toMatchObject([{ text: left.text, isTold: true }]);

  (await send('a', 'Seen'))();
  await wait();
  const fail = await send('a', 'At five');
  inFront.current = undefined;
  jest.mocked(isTyping).mockReturnValue(true);
  fail();
  await wait();
  expect(told()).toEqual([]);
  jest.mocked(isTyping).mockReturnValue(false);
  await wait();
  const open = jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress;
  expect(told()).toEqual(['Chat a: At five']);
  open?.();
  expect(mockOpenTarget).toHaveBeenCalledWith(getTarget('a'), { id: 2 });
});

test('words of several places are told at once, and the member chooses where to go', async () => {
  jest.useFakeTimers();
  renderHook(useUnsentNotice);
  const failures = [await send('b', 'One'), await send('b', 'Two'), await send('c', 'Three')];
  inFront.current = undefined;
  failures.forEach((fail) => fail());
  await wait();
  jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.();
  expect(told()).toEqual(['Chat b: One\n\nChat b: Two\n\nChat c: Three']);
  const [{ options }, choose] = mockShowSheet.mock.lastCall;
  expect(options).toEqual(['Chat b: Two', 'Chat c: Three', 'Cancel']);
  mockOpenTarget.mockClear();
  [2, 1].forEach(choose);
  expect(mockOpenTarget.mock.calls).toEqual([[getTarget('c'), { id: 2 }]]);
});
