import { onlineManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { RefusedError } from '@/api/RefusedError';
import { getStorageData, setStorageData } from '@/api/storage';
import { sendDraft } from '@/data/writing/outbox';
import { teller } from '@/data/writing/outgoing';
import { getDraftKey } from '@/data/writing/places';
import type { Draft, Outgoing } from '@/data/writing/records';
import { changeDraft, getDraft, readDraft } from '@/data/writing/store';
import { usePlaceInFront } from '@/data/writing/usePlaceInFront';
import { showAlert } from '@/device/alert/alert';
import { isTyping } from '@/device/softKeyboard/isTyping';
import { getTargetInFront } from '@/routes/getTargetInFront';
import { write } from '@/testing/outgoing';

import { useUnsentNotice } from './useUnsentNotice';

const mockOpenTarget = jest.fn();
const mockShowSheet = jest.fn();
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/data/session/useCommunityId', () => ({ useCommunityId: () => 2 }));
jest.mock('./pendingTarget', () => ({ useOpenTarget: () => mockOpenTarget }));
jest.mock('@/components/sheets/useCustomActionSheet', () => ({
  useCustomActionSheet: () => ({ showActionSheet: mockShowSheet }),
}));
jest.mock('@/data/session/UserSessionContext', () => ({
  useUserSession: () => ({ communities: [{ id: 2 }], chosenCommunityId: 2 }),
}));
jest.mock('@/device/alert/alert');
jest.mock('@/device/softKeyboard/isTyping', () => ({ isTyping: jest.fn() }));
jest.mock('@/routes/getTargetInFront', () => ({ getTargetInFront: jest.fn() }));

/** What the notices since the last call have said. */
const told = () =>
  jest
    .mocked(showAlert)
    .mock.calls.splice(0)
    .map(([title, text]) => `${title}: ${text}`);
const press = (button: 0 | 1) => jest.mocked(showAlert).mock.lastCall?.[2]?.[button]?.onPress?.();
const wait = () => act(() => jest.advanceTimersByTimeAsync(3000));

const getTarget = (uuid: string) =>
  ({ screen: 'ChatRoomScreen', params: { chatRoom: { uuid } } }) as const;

let leave = () => {};
const goTo = (place?: string, commentId?: number) => {
  leave();
  leave = place
    ? renderHook(() => usePlaceInFront(place, `To ${place}`, commentId)).unmount
    : () => {};
};

/** Sends from a place. Gives what makes that fail. */
async function send(place: string, text: string, answers?: Outgoing['answers']) {
  goTo(place, answers?.commentId);
  jest.mocked(getTargetInFront).mockReturnValue(getTarget(place));
  await readDraft(place);
  changeDraft(place, (draft) => ({ ...draft, text, answers }));
  return new Promise<(error: Error) => void>((resolve) => {
    void sendDraft(place, () => new Promise((_resolve, reject) => resolve(reject)));
  });
}
const refusal = new RefusedError('Not today.');
const noAnswer = new Error('No line');

let endSession = () => {};
beforeEach(() => {
  jest.useFakeTimers();
  endSession = renderHook(useUnsentNotice).unmount;
});

test('words that fail out of sight are told once, with the way back; so is what a run has left', async () => {
  const from = { name: 'Request to the support' };
  const left = { ...write('It hums.'), place: 'support', state: 'sending', choices: {}, from };
  await setStorageData(getDraftKey('support'), { text: '', files: [], outbox: [left] });
  teller.tellSoon();
  await wait();
  expect(told()).toEqual(['May not have arrived: Request to the support\n"It hums."']);
  // The next run leaves the form alone, which may have been changed or emptied by then.
  const kept = await getStorageData<Draft>(getDraftKey('support'));
  expect(kept?.outbox).toMatchObject([{ text: left.text, isTold: true }]);

  (await send('Ana', 'Seen'))(refusal);
  await wait();
  const fail = await send('Ana', 'At five');
  goTo();
  jest.mocked(isTyping).mockReturnValue(true);
  fail(refusal);
  await wait();
  expect(told()).toEqual([]);
  jest.mocked(isTyping).mockReturnValue(false);
  await wait();
  press(1);
  expect(told()).toEqual(['Not sent: To Ana\n"At five"\nNot today.']);
  expect(mockOpenTarget).toHaveBeenCalledWith(getTarget('Ana'), { id: 2 });
});

test('only what cannot have left the phone, or was refused, is called unsent', async () => {
  const lose = await send('Ben', 'On a bad line');
  onlineManager.setOnline(false);
  const failures = [
    await send('Ben', 'Without a line'),
    await send('Ben', 'As it came back'),
    await send('Ben', 'Refused'),
  ];
  // The chat shows them with this time.
  expect(getDraft('Ben')?.outbox.map(({ since }) => typeof since)).toEqual(Array(4).fill('number'));
  goTo();
  failures[0]!(noAnswer);
  await act(async () => {});
  onlineManager.setOnline(true);
  lose(noAnswer);
  failures[1]!(noAnswer);
  failures[2]!(refusal);
  await wait();
  expect(told()).toEqual([
    'May not have arrived: To Ben\n"On a bad line"\n\nTo Ben\n"As it came back"',
  ]);
  press(0);
  await wait();
  expect(told()).toEqual(['Not sent: To Ben\n"Without a line"\n\nTo Ben\n"Refused"\nNot today.']);
});

test('a reply is told while the screen in front shows only those to another comment', async () => {
  const fail = await send('a post', 'Two of them.', { commentId: 1, name: 'Pia' });
  goTo('a post', 2);
  fail(refusal);
  await wait();
  expect(told()).toEqual(['Not sent: Reply to Pia\n"Two of them."\nNot today.']);
});

test('of several places the member chooses one, and hears of the others after leaving there', async () => {
  const failures = [
    await send('Cleo', 'One'),
    await send('Cleo', 'Two'),
    await send('Dan', 'Three'),
  ];
  goTo();
  failures.forEach((fail) => fail(refusal));
  await wait();
  press(1);
  expect(told()[0]).toMatch(/One[^]*Two[^]*Three/);
  const [{ options }, choose] = mockShowSheet.mock.lastCall;
  expect(options).toEqual(['To Cleo\n"Two"', 'To Dan\n"Three"', 'Cancel']);
  mockOpenTarget.mockClear();
  [2, 1].forEach(choose);
  expect(mockOpenTarget.mock.calls).toEqual([[getTarget('Dan'), { id: 2 }]]);

  goTo('Dan');
  await wait();
  expect(told()).toEqual([]);
  goTo();
  await wait();
  expect(told()[0]).toMatch(/^Not sent: To Cleo\n"One"[^]*"Two"\nNot today.$/);
});

test("whoever stands before the sign-in hears of nobody's words", async () => {
  const fail = await send('Eve', 'Between us');
  endSession();
  goTo();
  fail(refusal);
  await wait();
  expect(told()).toEqual([]);
});

test('who leaves half a second after the failure hears of it', async () => {
  (await send('x', 'Gone?'))(refusal);
  await act(() => jest.advanceTimersByTimeAsync(500));
  goTo();
  await wait();
  expect(told()[0]).toContain('To x\n"Gone?"\nNot today.');
});
