import { renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { changeDraft, getDraft, readDraft } from './store';
import { useReopen } from './useReopen';

let mockIsOnTop = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsOnTop }));

const turn = (state: 'active' | 'background') =>
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state));

test.each([
  ['in another app', () => turn('background'), () => turn('active')],
  ['on another screen', () => (mockIsOnTop = false), () => (mockIsOnTop = true)],
])('an edit without a change ends after a while %s', async (where, leave, comeBack) => {
  await readDraft(where);
  const { rerender, unmount } = renderHook(() => useReopen(where));
  const edits = { message: { id: 1 } as never, text: 'At 7' };
  changeDraft(where, (draft) => ({ ...draft, text: 'At 7', edits }));
  const clock = jest.spyOn(Date, 'now');
  const isEditing = [10_000, 3_600_000].map((time) => {
    leave();
    rerender({});
    clock.mockReturnValue(Date.now() + time);
    comeBack();
    rerender({});
    return Boolean(getDraft(where)?.edits);
  });
  expect(isEditing).toEqual([true, false]);
  clock.mockRestore();
  unmount();
});
