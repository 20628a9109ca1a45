import AsyncStorage from '@react-native-async-storage/async-storage';
import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { changeKeptAttachments, getKeptAttachments } from '@/data/uploads/keptAttachments';
import type { ComposerAttachment } from '@/data/uploads/records';
import { useUploadAttachments } from '@/data/uploads/useUploadAttachments';

import type { EditorHandle } from './editorTypes';
import { RichTextFixedInput } from './RichTextFixedInput';
import { RichTextInput, type RichTextInputProps } from './RichTextInput';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
}));
jest.mock('./RichTextInput', () => ({ RichTextInput: jest.fn(() => null) }));
jest.mock('./useComposerOptions', () => ({ useComposerOptions: () => [] }));
jest.mock('@/data/uploads/useUploadAttachments', () => ({ useUploadAttachments: jest.fn() }));

const ROOM = '9b2f7c1e-5d0a-4e6b-8a53-0c1d2e3f4a5b';
const picture = { id: '1', uri: 'file:///a.jpg', uploadId: 'signed-1' } as ComposerAttachment;

const uploads = {
  attachments: [picture],
  sgidsToUpload: ['signed-1'],
  reset: jest.fn(),
  putBack: jest.fn(),
};
const editor = {
  current: { setContentHTML: jest.fn(), putBefore: jest.fn() } as unknown as EditorHandle,
};
const onInputSubmit = jest.fn();

const input = (): RichTextInputProps => jest.mocked(RichTextInput).mock.lastCall![0];
const type = (html: string) => act(() => input().onChange(html, true));
const send = () => act(async () => input().onSubmit());
const readDraft = async () => JSON.parse((await AsyncStorage.getItem(ROOM)) ?? 'null');

const open = async (props: Partial<ComponentProps<typeof RichTextFixedInput>> = {}) => {
  const bar = render(
    <RichTextFixedInput
      onInputSubmit={onInputSubmit}
      forwardRef={editor}
      draftKey={ROOM}
      canAttach
      {...props}
    />,
  );
  await act(async () => {});
  return bar;
};

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(useUploadAttachments).mockReturnValue(uploads as never);
  changeKeptAttachments(ROOM, () => []);
  await AsyncStorage.clear();
});

test('a message is handed over with its uploads, and the composer is empty again', async () => {
  await open();
  type('<div>Hi</div>');
  expect(await readDraft()).toBe('<div>Hi</div>');
  await send();
  expect(onInputSubmit).toHaveBeenCalledWith(
    { body: '<div>Hi</div>' },
    ['signed-1'],
    expect.anything(),
  );
  expect(editor.current.setContentHTML).toHaveBeenLastCalledWith('');
  expect(uploads.reset).toHaveBeenCalled();
  expect(await readDraft()).toBe('');
});

test('a message that could not be sent comes back in front of what was written since', async () => {
  let refuse = (_reason: Error) => {};
  onInputSubmit.mockReturnValueOnce(new Promise((_resolve, reject) => (refuse = reject)));
  await open();
  type('<div>First</div>');
  await send();
  type('<div>Second</div>');
  await act(async () => refuse(new Error('Request failed.')));
  expect(editor.current.putBefore).toHaveBeenLastCalledWith('<div>First</div>', 0);
  expect(uploads.putBack).toHaveBeenCalledWith([picture]);
  expect(await readDraft()).toBe('<div>First</div><div>Second</div>');
});

test.each([
  ['the member is there', 2],
  ['the member has left before the second', 1],
  ['the member has left', 0],
])('messages that fail come back in their order when %s', async (_when, failuresInSight) => {
  const refusals: (() => void)[] = [];
  onInputSubmit.mockImplementation(
    () => new Promise((_resolve, reject) => refusals.push(() => reject(new Error('No')))),
  );
  const bar = await open();
  for (const text of ['First', 'Second']) {
    type(`<div>${text}</div>`);
    await send();
  }
  onInputSubmit.mockReset();
  type('<div>Third</div>');
  const fail = (failures: typeof refusals) =>
    act(async () => failures.forEach((refuse) => refuse()));
  await fail(refusals.splice(0, failuresInSight));
  expect(jest.mocked(editor.current.putBefore).mock.calls).toEqual(
    [
      ['<div>First</div>', 0],
      ['<div>Second</div>', 1],
    ].slice(0, failuresInSight),
  );
  bar.unmount();
  await fail(refusals);
  expect(await readDraft()).toBe('<div>First</div><div>Second</div><div>Third</div>');
});

test.each([
  ['is in the room again', true],
  ['comes back later', false],
])(
  'a message that failed after its member had left is there when the member %s',
  async (_when, isBack) => {
    let refuse = (_reason: Error) => {};
    onInputSubmit.mockReturnValueOnce(new Promise((_resolve, reject) => (refuse = reject)));
    const left = await open();
    type('<div>First</div>');
    await send();
    left.unmount();
    const fail = () => act(async () => refuse(new Error('Request failed.')));
    if (!isBack) await fail();
    await open();
    if (isBack) {
      type('<div>Second</div>');
      await fail();
    }
    expect(await readDraft()).toBe(`<div>First</div>${isBack ? '<div>Second</div>' : ''}`);
    if (isBack) expect(editor.current.putBefore).toHaveBeenLastCalledWith('<div>First</div>', 0);
    else expect(editor.current.setContentHTML).toHaveBeenLastCalledWith('<div>First</div>');
    if (isBack) expect(uploads.putBack).toHaveBeenCalledWith([picture]);
    else expect(getKeptAttachments(ROOM)).toEqual([picture]);
  },
);

test('with a second composer closed again, a refused message comes back into the first', async () => {
  onInputSubmit.mockRejectedValueOnce(new Error('Request failed.'));
  await open();
  const second = render(
    <RichTextFixedInput onInputSubmit={onInputSubmit} forwardRef={editor} draftKey={ROOM} />,
  );
  second.unmount();
  await act(async () => {});
  type('<div>First</div>');
  await send();
  expect(editor.current.putBefore).toHaveBeenLastCalledWith('<div>First</div>', 0);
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
  expect(uploads.reset).not.toHaveBeenCalled();
  expect(await readDraft()).toBe('<div>Hi @all</div>');

  await send();
  await answer('Send');
  expect(onInputSubmit.mock.calls).toEqual([
    [{ body: '<div>Hi @all</div>' }, ['signed-1'], expect.anything()],
  ]);
  expect(editor.current.setContentHTML).toHaveBeenLastCalledWith('');
  expect(uploads.reset).toHaveBeenCalled();
  expect(await readDraft()).toBe('');
});

test('a composer that was emptied says so, and sends nothing', async () => {
  jest.mocked(useUploadAttachments).mockReturnValue({ ...uploads, attachments: [] } as never);
  const onEmptied = jest.fn();
  await open({ onEmptied });
  type('<div>Hi</div>');
  expect(onEmptied).not.toHaveBeenCalled();
  type('');
  expect(onEmptied).toHaveBeenCalled();
  await send();
  expect(onInputSubmit).not.toHaveBeenCalled();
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

test('of what was on its way when the app ended, only what the platform lacks comes back', async () => {
  const room = ROOM.replace('9', '8');
  const sent = ['Arrived', 'Lost'].map((word) => ({
    body: `<div>${word}</div>`,
    attachments: [],
    sentAt: 1,
  }));
  await AsyncStorage.setItem(`${room}-sent`, JSON.stringify(sent));
  const findSent = jest.fn(async ({ body }) => (body.includes('Arrived') ? 5 : undefined));
  await open({ draftKey: room, findSent });
  expect(editor.current.putBefore).toHaveBeenCalledWith('<div>Lost</div>', 0);
  expect(await AsyncStorage.getItem(`${room}-sent`)).toBe('[]');
});

test('a draft shows again, but not over what has been written meanwhile', async () => {
  await AsyncStorage.setItem(ROOM, '"<div>Draft</div>"');
  const bar = await open();
  expect(editor.current.setContentHTML).toHaveBeenLastCalledWith('<div>Draft</div>');
  expect(input().isSubmitDisabled).toBe(false);
  bar.unmount();

  jest.mocked(editor.current.setContentHTML).mockClear();
  render(<RichTextFixedInput onInputSubmit={onInputSubmit} forwardRef={editor} draftKey={ROOM} />);
  type('<div>New</div>');
  await act(async () => {});
  expect(editor.current.setContentHTML).not.toHaveBeenCalled();
});

test('a screen that comes back shows how the draft has gone on elsewhere', async () => {
  const bar = await open();
  type('<div>One</div>');
  const turn = async (isInFront: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(isInFront);
    bar.rerender(
      <RichTextFixedInput onInputSubmit={onInputSubmit} forwardRef={editor} draftKey={ROOM} />,
    );
    await act(async () => {});
  };
  await turn(false);
  await AsyncStorage.setItem(ROOM, '"<div>One, two</div>"');
  await turn(true);
  expect(editor.current.setContentHTML).toHaveBeenLastCalledWith('<div>One, two</div>');
});

test('what the device could not store is still there when the member comes back', async () => {
  const { unmount } = await open();
  type('<div>Old</div>');
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('The store is full'));
  type('<div>Old and new</div>');
  unmount();
  await open();
  expect(editor.current.setContentHTML).toHaveBeenLastCalledWith('<div>Old and new</div>');
  // The next test's device has room again.
  type('');
});

test('a made-up room does not get at what the app itself keeps', async () => {
  await AsyncStorage.setItem('current-route', '"Home"');
  await open({ draftKey: 'current-route' });
  type('<div>x</div>');
  await act(async () => {});
  expect(editor.current.setContentHTML).not.toHaveBeenCalledWith('Home');
  expect(await AsyncStorage.getItem('current-route')).toBe('"Home"');
});
