import AsyncStorage from '@react-native-async-storage/async-storage';
import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';

import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { AskContext } from '@/components/sheets/useCustomActionSheet';
import type { ChatRoomMessage } from '@/data/chat/records';
import { CommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { CommunityMember } from '@/data/session/records';
import type { ComposerAttachment } from '@/data/uploads/records';
import { startEdit } from '@/data/writing/changes';
import { changeDraft, EMPTY, getDraft } from '@/data/writing/store';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import type { EditorHandle } from './editorTypes';
import { RichTextFixedInput } from './RichTextFixedInput';
import { RichTextInput, type RichTextInputProps } from './RichTextInput';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
}));
jest.mock('./RichTextInput', () => ({ RichTextInput: jest.fn(() => null) }));
jest.mock('./useComposerOptions', () => ({ useComposerOptions: () => [] }));
jest.mock('@/data/writing/usePlaceInFront');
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
    focusContentEditor: () => {},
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

const ANA = { id: 1 } as CommunityMember;
const ask = jest.fn();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>
    <CommunityMemberContext value={{ currentCommunityMember: ANA, isAdmin: false }}>
      <AskContext value={ask}>{children}</AskContext>
    </CommunityMemberContext>
  </QueryClientProviderWrapper>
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
  act(() => changeDraft(room, () => ({ ...EMPTY, files: [picture] })));
  type('<div>Hi</div>');
  await act(async () => {
    input().onSubmit();
    input().onSubmit();
  });
  expect(onInputSubmit.mock.calls).toMatchObject([[{ text: '<div>Hi</div>', files: [picture] }]]);
  expect(shown).toBe('');
  expect(getDraft(room)).toMatchObject({ text: '', files: [], outbox: [] });
});

test('an edit is sent by itself; the draft behind it shows again', async () => {
  const bar = await open();
  type('<div>Half a draft</div>');
  act(() => changeDraft(room, startEdit({ id: 1 } as ChatRoomMessage, '<div>Ho</div>')));
  expect(shown).toBe('<div>Ho</div>');
  expect(bar.getByText(t('chatThread.edit'))).toBeOnTheScreen();
  type('<div>Hi</div>');
  onInputSubmit.mockRejectedValueOnce(new Error('No'));
  await send();
  // What is taken back may be sent again at once.
  await act(async () => fireEvent.press(bar.getByRole('button', { name: 'Edit' })));
  onInputSubmit.mockClear();
  await send();
  // The second tap publishes no half a draft.
  await send();
  expect(onInputSubmit.mock.calls).toMatchObject([[{ text: '<div>Hi</div>' }]]);
  expect(shown).toBe('<div>Half a draft</div>');
  type('<div>A draft</div>');
  await send();
  expect(onInputSubmit).toHaveBeenCalledTimes(2);
});

test('what fails waits above the field, the oldest first, and comes back only when asked for', async () => {
  const refusals = refuseLater();
  const bar = await open();
  const press = async (name: string) => {
    act(() => jest.advanceTimersByTime(1000));
    await act(async () => fireEvent.press(bar.getByRole('button', { name })));
  };
  for (const text of ['First', 'Second']) {
    type(`<div>${text}</div>`);
    await send();
  }
  type('<div>Third</div>');
  for (const refuse of refusals.splice(0)) await fail(refuse);
  expect(shown).toBe('<div>Third</div>');
  expect(bar.getByText(/First/)).toBeOnTheScreen();
  // Nothing is written over.
  await press('Edit');
  expect(showToast).toHaveBeenCalledWith(t('fixedInput.fieldIsTaken'));
  expect(shown).toBe('<div>Third</div>');

  onInputSubmit.mockReset().mockResolvedValue({ id: 1 });
  // Each has buttons of its own, once it is tapped.
  await press('May not have arrived\u00A0 Second');
  await press('Try again');
  expect(onInputSubmit.mock.calls).toMatchObject([[{ text: '<div>Second</div>' }]]);
  await press('Try again');
  expect(onInputSubmit.mock.lastCall).toMatchObject([{ text: '<div>First</div>' }]);
  expect(bar.queryByText(t('fixedInput.mayNotHaveArrived'))).toBeNull();

  const later = refuseLater();
  await send();
  await fail(later[0]!);
  await press('Edit');
  expect(shown).toBe('<div>Third</div>');
  expect(bar.queryByText(t('fixedInput.mayNotHaveArrived'))).toBeNull();
});

describe('what may have arrived', () => {
  const findSent = jest.fn();
  const lose = async () => {
    findSent.mockReset().mockRejectedValue(new Error('No line'));
    const bar = await open({ findSent });
    onInputSubmit.mockRejectedValueOnce(new Error('No'));
    type('<div>Hi</div>');
    await send();
    return bar;
  };

  test('is looked for until it is found', async () => {
    const bar = await lose();
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(bar.getByText(t('fixedInput.mayNotHaveArrived'))).toBeOnTheScreen();
    findSent.mockResolvedValue({ id: 1 });
    await act(() => jest.advanceTimersByTimeAsync(15_000));
    expect(bar.queryByText(t('fixedInput.mayNotHaveArrived'))).toBeNull();
    expect(showToast).toHaveBeenCalledWith(t('errors.hasArrived'));
  });

  test('is looked for before it is deleted, as others may read it', async () => {
    const bar = await lose();
    const remove = () =>
      act(async () => fireEvent.press(bar.getByRole('button', { name: 'Delete' })));
    await remove();
    expect(ask.mock.lastCall![0].message).toContain(t('errors.noAnswer'));
    ask.mockClear();
    findSent.mockResolvedValue({ id: 1 });
    await remove();
    expect(ask).not.toHaveBeenCalled();
    expect(getDraft(room)?.outbox).toEqual([]);
  });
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
  const bar = await open();
  expect(shown).toBe('<div>Draft</div>');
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
