import AsyncStorage from '@react-native-async-storage/async-storage';
import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';

import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import type { ChatRoomMessage } from '@/data/chat/records';
import { endEdit } from '@/data/drafts/changes';
import { changeDraft, getDraft, NOTHING } from '@/data/drafts/store';
import type { ComposerAttachment } from '@/data/uploads/records';

import type { EditorHandle } from './editorTypes';
import { RichTextFixedInput } from './RichTextFixedInput';
import { RichTextInput, type RichTextInputProps } from './RichTextInput';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
}));
jest.mock('./RichTextInput', () => ({ RichTextInput: jest.fn(() => null) }));
jest.mock('./useComposerOptions', () => ({ useComposerOptions: () => [] }));
jest.mock('@/device/toast/showToast');

let rooms = 0;
/** Each test writes in a room of its own. */
let room = '';
const newRoom = () => `9b2f7c1e-5d0a-4e6b-8a53-${String(++rooms).padStart(12, '0')}`;

const picture = {
  id: '1',
  type: 'image',
  uri: 'file:///a.jpg',
  signedId: 'signed-1',
  isUploaded: true,
  uploadedAt: Date.now(),
  isUploading: false,
} as ComposerAttachment;

/** An editor that holds its text, as the real one does. */
let shown = '';
const editor = {
  current: {
    getContentHTML: () => shown,
    setContentHTML: jest.fn((html: string) => void (shown = html)),
  } as unknown as EditorHandle,
};
const onInputSubmit = jest.fn();

const input = (): RichTextInputProps => jest.mocked(RichTextInput).mock.lastCall![0];
const type = (html: string) =>
  act(() => {
    shown = html;
    input().onChange(html, true);
  });
const send = () => act(async () => input().onSubmit());
const fail = (refuse: () => void) => act(async () => refuse());

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);

const open = async (props: Partial<ComponentProps<typeof RichTextFixedInput>> = {}) => {
  const bar = render(
    <RichTextFixedInput
      onInputSubmit={onInputSubmit}
      findSent={async () => undefined}
      forwardRef={editor}
      draftKey={room}
      canAttach
      {...props}
    />,
    { wrapper },
  );
  await act(async () => {});
  return bar;
};

/** Lets the sendings fail in the order of the calls. */
function refuseLater() {
  const refusals: (() => void)[] = [];
  onInputSubmit.mockImplementation(
    () => new Promise((_resolve, reject) => refusals.push(() => reject(new Error('No')))),
  );
  return refusals;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  onInputSubmit.mockReset().mockResolvedValue({ id: 1 });
  shown = '';
  room = newRoom();
});

test('a message is handed over whole and once, and the composer is empty again', async () => {
  await open();
  act(() => changeDraft(room, () => ({ ...NOTHING, files: [picture], sent: [], aside: [] })));
  type('<div>Hi</div>');
  await act(async () => {
    input().onSubmit();
    input().onSubmit();
  });
  expect(onInputSubmit.mock.calls).toMatchObject([[{ text: '<div>Hi</div>', files: [picture] }]]);
  expect(shown).toBe('');
  expect(getDraft(room)).toMatchObject({ text: '', files: [], sent: [] });
});

test('what waits behind an edit is neither sent nor written on before it is asked for', async () => {
  const bar = await open();
  const waiting = { ...NOTHING, text: '<div>Half a draft</div>' };
  const edits = { message: { id: 1 } as ChatRoomMessage, text: '<div>Ho</div>' };
  act(() => changeDraft(room, () => ({ ...NOTHING, edits, sent: [], aside: [waiting] })));
  type('<div>Hi</div>');
  await send();
  act(() => jest.advanceTimersByTime(500));
  expect(shown).toBe('');
  await send();
  expect(onInputSubmit).toHaveBeenCalledTimes(1);
  act(() => fireEvent.press(bar.getByRole('button')));
  await send();
  expect(onInputSubmit).toHaveBeenLastCalledWith(expect.objectContaining({ text: waiting.text }));
});

test('a draft that waited behind an edit comes back whole when the edit has failed and is given up', async () => {
  await open();
  const waiting = { ...NOTHING, text: '<div>A longer thought than that</div>' };
  const edits = { message: { id: 1 } as ChatRoomMessage, text: '<div>Ho</div>' };
  act(() => changeDraft(room, () => ({ ...NOTHING, edits, sent: [], aside: [waiting] })));
  type('<div>Hi</div>');
  onInputSubmit.mockRejectedValue(new Error('No'));
  await send();
  expect(shown).toBe('<div>Hi</div>');
  act(() => changeDraft(room, endEdit));
  expect(shown).toBe(waiting.text);
  expect(getDraft(room)).toMatchObject({ text: waiting.text, aside: [] });
});

test.each([
  ['the member is there', 2],
  ['the member has left before the second', 1],
  ['the member has left', 0],
])('messages that fail come back in their order when %s', async (_when, failuresInSight) => {
  const refusals = refuseLater();
  const bar = await open();
  for (const text of ['First', 'Second']) {
    type(`<div>${text}</div>`);
    await send();
  }
  type('<div>Third</div>');
  for (const refuse of refusals.splice(0, failuresInSight)) await fail(refuse);
  const lines = ['First', 'Second'].slice(0, failuresInSight).concat('Third');
  expect(shown).toBe(lines.map((line) => `<div>${line}</div>`).join(''));
  bar.unmount();
  for (const refuse of refusals) await fail(refuse);
  await open();
  expect(shown).toBe('<div>First</div><div>Second</div><div>Third</div>');
  await send();
  expect(shown).toBe('');
});

test('what comes back goes above one that came back before and is being changed', async () => {
  const refusals = refuseLater();
  await open();
  for (const text of ['First', 'Second']) {
    type(`<div>${text}</div>`);
    await send();
  }
  await fail(refusals[0]!);
  type('<div>1st</div>');
  await fail(refusals[1]!);
  expect(shown).toBe('<div>Second</div><div>1st</div>');
});

test('the member is asked before everyone is notified, and may go on writing instead', async () => {
  const bar = await open({ confirmModalText: 'Notify everyone?' });
  const answer = (name: string) => {
    // The question has to settle first.
    act(() => jest.advanceTimersByTime(1000));
    return act(async () => fireEvent.press(bar.getByRole('button', { name })));
  };
  type('<div>Hi @all</div>');
  await send();
  expect(bar.getByText('Notify everyone?')).toBeOnTheScreen();
  await answer('Cancel');
  expect(onInputSubmit).not.toHaveBeenCalled();
  expect(shown).toBe('<div>Hi @all</div>');

  await send();
  await answer('Send');
  expect(onInputSubmit.mock.calls).toMatchObject([[{ text: '<div>Hi @all</div>' }]]);
  expect(shown).toBe('');
});

test('others hear of each change, and once that it is over, also when the member leaves', async () => {
  const sendTypingEvent = jest.fn();
  const sendStopTypingEvent = jest.fn();
  const bar = await open({ sendTypingEvent, sendStopTypingEvent });
  act(() => input().onChange('<div>put in by the app</div>', false));
  for (let change = 1; change <= 10; change++) {
    type(`<div>${change}</div>`);
    act(() => jest.advanceTimersByTime(1000));
  }
  expect(sendTypingEvent).toHaveBeenCalledTimes(10);
  expect(sendStopTypingEvent).not.toHaveBeenCalled();
  bar.unmount();
  jest.advanceTimersByTime(2000);
  expect(sendStopTypingEvent).toHaveBeenCalledTimes(1);
});

test('a draft of an earlier release shows again, and is kept as it goes on', async () => {
  await AsyncStorage.setItem(room, '"<div>Draft</div>"');
  await AsyncStorage.setItem(`${room}-sent`, '["<div>Sent</div>"]');
  const bar = await open();
  expect(shown).toBe('<div>Sent</div><div>Draft</div>');
  expect(input().isSubmitDisabled).toBe(false);
  type('<div>New</div>');
  bar.unmount();
  const stored = JSON.parse((await AsyncStorage.getItem(`draft ${room}`)) ?? '{}');
  expect(stored.text).toBe('<div>New</div>');
});

test('a screen that comes back shows how the draft has gone on elsewhere', async () => {
  const bar = await open();
  type('<div>One</div>');
  const turn = async (isInFront: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(isInFront);
    bar.rerender(
      <RichTextFixedInput
        onInputSubmit={onInputSubmit}
        findSent={async () => undefined}
        forwardRef={editor}
        draftKey={room}
      />,
    );
    await act(async () => {});
  };
  await turn(false);
  act(() => changeDraft(room, (draft) => ({ ...draft, text: '<div>One, two</div>' })));
  expect(shown).toBe('<div>One</div>');
  await turn(true);
  expect(shown).toBe('<div>One, two</div>');
});

test('what the device could not store is still there when the member comes back', async () => {
  const { unmount } = await open();
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('The store is full'));
  type('<div>Old and new</div>');
  unmount();
  shown = '';
  await open();
  expect(shown).toBe('<div>Old and new</div>');
});

test('a made-up room does not get at what the app itself keeps', async () => {
  await AsyncStorage.setItem('current-route', '"Home"');
  await open({ draftKey: 'current-route' });
  expect(shown).toBe('');
  type('<div>x</div>');
  await act(async () => {});
  expect(await AsyncStorage.getItem('current-route')).toBe('"Home"');
});
