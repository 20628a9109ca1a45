import { act, renderHook, waitFor } from '@testing-library/react-native';

import { RefusedError } from '@/api/RefusedError';
import { setStorageData } from '@/api/storage';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { readDraft } from './store';
import { useDraftedForm } from './useDraftedForm';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/device/toast/showToast');

const untouched = { text: '', type: '' };
const filled = { text: 'It hums.', type: 'bug' };

const openForm = async (place: string, text: string) => {
  const { result } = renderHook(() => useDraftedForm(place, untouched));
  await waitFor(() => expect(result.current.form.text).toBe(text));
  return result;
};

test('a form that an earlier release has kept comes back with its files', async () => {
  await setStorageData('support-request', filled);
  await setStorageData('support-request-files', [{ id: 'a', uploadId: 'sgid', isUploaded: true }]);
  const form = await openForm('support-request', 'It hums.');
  expect(form.current).toMatchObject({ form: filled, files: [{ attachableSgid: 'sgid' }] });
});

test('a form shows what is on its way, and has it back when that is refused', async () => {
  const form = await openForm('a form', '');
  act(() => form.current.change({ text: 'It hums.' }));
  act(() => form.current.change({ type: 'bug' }));
  let refuse = (_error: Error) => {};
  const request = jest.fn(
    () =>
      new Promise<void>((_resolve, reject) => {
        refuse = reject;
      }),
  );
  act(() => [1, 2].forEach(() => form.current.send(request)));
  const again = await openForm('a form', 'It hums.');
  act(() => again.current.change({ text: 'Typed on.' }));
  expect(again.current).toMatchObject({ isSending: true, form: filled });
  expect(request).toHaveBeenCalledTimes(1);
  await act(async () => refuse(new RefusedError('Not today.')));
  expect(again.current.form).toEqual(filled);

  await act(async () => form.current.send(async () => {}));
  expect(again.current.form).toEqual(untouched);
});

test('a form without a text is sent and comes back like any other', async () => {
  const live = { accessType: 'open', isRecorded: true };
  const { result } = renderHook(() => useDraftedForm('a live', live));
  const refuse = jest.fn(() => Promise.reject(new RefusedError('Not today.')));
  await act(() => readDraft('a live'));
  await act(async () => result.current.send(refuse));
  expect(refuse).toHaveBeenCalledTimes(1);
  act(() => result.current.change({ accessType: 'secret' }));
  await act(async () => result.current.send(refuse));
  const again = renderHook(() => useDraftedForm('a live', live));
  expect(again.result.current.form).toEqual({ accessType: 'secret', isRecorded: true });
  // What the member has left alone is as it is now.
  const later = renderHook(() => useDraftedForm('a live', { ...live, isRecorded: false }));
  expect(later.result.current.form).toEqual({ accessType: 'secret', isRecorded: false });
});

test('what was chosen for a text that nobody has written is not kept for the next one', async () => {
  const form = await openForm('left', '');
  act(() => form.current.change({ type: 'bug' }));
  expect(form.current.form.type).toBe('bug');
  const again = await openForm('left', '');
  expect(again.current.form).toEqual(untouched);

  // A form may call its words otherwise.
  const live = { name: '', accessType: 'open' };
  const openLive = async () => {
    const { result } = renderHook(() =>
      useDraftedForm('left live', live, { isBegun: ({ name }) => name !== '' }),
    );
    await act(() => readDraft('left live'));
    return result;
  };
  const begun = await openLive();
  act(() => begun.current.change({ accessType: 'public' }));
  const next = await openLive();
  expect(next.current.form).toEqual(live);
  act(() => next.current.change({ name: 'Team talk', accessType: 'public' }));
  const later = await openLive();
  expect(later.current.form).toEqual({ name: 'Team talk', accessType: 'public' });
  // Whoever looks for another name hasn't given up what stands below it.
  act(() => later.current.change({ name: '' }));
  expect(later.current.form).toEqual({ name: '', accessType: 'public' });
});

test('a form that was on its way when the app ended may have arrived: that is said', async () => {
  const sent = { text: 'It hums.', choices: { type: 'bug' }, files: [] };
  const outbox = [{ ...sent, place: 'of last run', key: '1', state: 'sending', tries: [1] }];
  await setStorageData('draft of last run', { ...sent, outbox });
  const form = await openForm('of last run', 'It hums.');
  await waitFor(() => expect(showToast).toHaveBeenCalledWith(t('errors.noAnswer')));
  expect(form.current.form).toEqual(filled);
});
