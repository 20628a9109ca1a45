import { act, renderHook, waitFor } from '@testing-library/react-native';

import { RefusedError } from '@/api/RefusedError';
import { setStorageData } from '@/api/storage';
import { UnansweredError } from '@/api/UnansweredError';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

import { inFront } from './outgoing';
import { readDraft } from './store';
import { useDraftedForm } from './useDraftedForm';

jest.mock('@/device/alert/alert');
jest.mock('./usePlaceInFront');

const untouched = { text: '', type: '' };
const filled = { text: 'It hums.', type: 'bug' };

const openForm = async (place: string, text: string) => {
  const { result } = renderHook(() => useDraftedForm(place, 'Form', untouched));
  await waitFor(() => expect(result.current.form.text).toBe(text));
  return result;
};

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

test('a form without a word begins anew when it is opened again, but not while it waits unsent', async () => {
  const live = { accessType: 'open', isRecorded: true };
  const { result } = renderHook(() => useDraftedForm('a live', 'Live', live));
  await act(() => readDraft('a live'));
  const reopen = () => renderHook(() => useDraftedForm('a live', 'Live', live)).result.current.form;
  act(() => result.current.change({ accessType: 'secret' }));
  expect(reopen()).toEqual(live);
  act(() => result.current.change({ accessType: 'secret' }));
  await act(async () => result.current.send(() => Promise.reject(new RefusedError('Not today.'))));
  expect(reopen()).toEqual({ accessType: 'secret', isRecorded: true });
});

test('a form that was on its way when the app ended can be changed and sent again', async () => {
  const sent = { text: 'It hums.', choices: { type: 'bug' }, files: [] };
  const outbox = [{ ...sent, place: 'of last run', key: '1', state: 'sending', since: 1 }];
  await setStorageData('draft of last run', { ...sent, outbox });
  const form = await openForm('of last run', 'It hums.');
  expect(form.current).toMatchObject({ isSending: false, form: filled });
  const request = jest.fn(async () => {});
  await act(async () => form.current.send(request));
  expect(request).toHaveBeenCalledTimes(1);
  expect(form.current.form).toEqual(untouched);
});

test('what nobody can look up may have arrived: a form in front says so', async () => {
  const form = await openForm('a ticket', '');
  const lose = () => Promise.reject(new UnansweredError(t('errors.requestFailed')));
  await act(async () => form.current.send(lose));
  expect(showAlert).not.toHaveBeenCalled();
  inFront.current = { place: 'a ticket' };
  await act(async () => form.current.send(lose));
  const [title, text] = jest.mocked(showAlert).mock.lastCall!;
  expect(`${title} ${text}`).toBe(t('errors.noAnswer'));
});
