import { renderHook } from '@testing-library/react-native';

import { NotFoundError } from '@/api/RefusedError';
import { UnavailableError } from '@/api/UnavailableError';
import { showToast } from '@/device/toast/showToast';
import { navigateTo } from '@/routes/navigateTo';

import { usePostFailure } from './usePostFailure';

jest.mock('@/device/toast/showToast');
jest.mock('@/routes/navigateTo');
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => true }) }));

const held = { data: { id: 1 }, isError: false, error: null };
const loading = { ...held, data: undefined };
const failed = (error: Error, data?: object) => ({ data, isError: true, error });
const shortened = (error: Error) => ({ ...failed(error, held.data), isShortened: () => true });
const cut = new Error('Request failed.');
const down = new UnavailableError();
const gone = new NotFoundError('Not found.');

afterEach(() => jest.clearAllMocks());

test.each([
  ['there', [held], undefined, { toasts: 0, leaves: 0 }],
  ['on its way', [loading], undefined, { toasts: 0, leaves: 0 }],
  ['deleted', [failed(gone)], 'missing', { toasts: 1, leaves: 1 }],
  ['deleted while it is held', [failed(gone, held.data)], 'missing', { toasts: 1, leaves: 1 }],
  ['held on a bad line', [failed(cut, held.data)], undefined, { toasts: 0, leaves: 0 }],
  ['held as its card has it', [shortened(cut)], undefined, { toasts: 1, leaves: 0 }],
  ['not to be had on a bad line', [failed(cut)], 'unreachable', { toasts: 0, leaves: 0 }],
  [
    'held while the platform is down',
    [failed(down, held.data)],
    undefined,
    { toasts: 0, leaves: 0 },
  ],
  ['not to be had then', [held, failed(down)], 'unreachable', { toasts: 0, leaves: 0 }],
  ['without its comment', [failed(cut), failed(gone)], 'missing', { toasts: 1, leaves: 1 }],
])('a post that is %s', (_case, queries, failure, { toasts, leaves }) => {
  const { result } = renderHook(() => usePostFailure(queries, {}));
  expect(result.current).toBe(failure);
  expect(showToast).toHaveBeenCalledTimes(toasts);
  expect(navigateTo).toHaveBeenCalledTimes(leaves);
});
