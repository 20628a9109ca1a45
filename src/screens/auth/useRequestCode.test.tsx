/*
 * Feeds useRequestCode one server answer at a time and checks the two things a member can notice:
 * the screen that opens or the alert that shows. Only sending, navigation, crash reporting and the
 * alert are mocked, so the error handling between the hook and the alert runs for real.
 */
import { act, renderHook } from '@testing-library/react-native';

import { getStorageData } from '@/api/storage';
import { addBreadcrumb } from '@/config/crashReporting/crashReporting';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

import { useRequestCode } from './useRequestCode';

const mockNavigate = jest.fn();
/**
 * Read through a function at the time of the call, so a test can change it after the mock has been
 * set up.
 */
let mockIsFocused = true;
const mockSend = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ navigate: mockNavigate, isFocused: () => mockIsFocused }),
}));
jest.mock('@/data/session/signIn', () => ({
  useSendOtpMutation: () => ({ sendOtpToken: mockSend, isLoading: false }),
}));
jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/device/alert/alert', () => ({ showAlert: jest.fn() }));

const email = 'a@b.co';
/**
 * As the hook's own message this text leads to the alert with the failure title and advice; above
 * any other message it serves as the title itself.
 */
const unknown = t('errors.somethingWentWrong');

// Each row holds the answer, the screen expected to open and the arguments expected for the alert.
// An answer without success is refused just like one with false.
test.each([
  [{ success: true }, 'OtpCodeVerification', undefined],
  [{ success: false }, undefined, [t('errors.failed'), t('errors.advice')]],
  [{}, undefined, [t('errors.failed'), t('errors.advice')]],
  [new Error('Please accept your invitation first.'), 'CompleteProfileScreen', undefined],
  [
    new Error('We could not find a user with this email address.'),
    undefined,
    [unknown, t('errors.userHasNoAccount')],
  ],
  [new Error('JSON Parse error'), undefined, [t('errors.failed'), t('errors.advice')]],
  [new Error('Try again in an hour.'), undefined, [unknown, 'Try again in an hour.']],
])('after %p opens %s, or says %p', async (answer, screen, alert) => {
  jest.clearAllMocks();
  // The rejection is made when the hook sends, so it is never left without a handler beforehand.
  mockSend.mockImplementation(async () =>
    answer instanceof Error ? Promise.reject(answer) : answer,
  );
  const { result } = renderHook(() => useRequestCode());
  await act(() => result.current.requestCode(email));

  expect(mockNavigate.mock.calls).toEqual(screen ? [[screen, { email }]] : []);
  expect(jest.mocked(showAlert).mock.calls).toEqual(alert ? [alert] : []);
  // The address must not end up in the breadcrumbs, whichever way the request ends.
  expect(JSON.stringify(jest.mocked(addBreadcrumb).mock.calls)).not.toContain(email);
});

test('an answered request marks the first sign-in, whatever the answer', async () => {
  mockSend.mockResolvedValue({ success: false });
  const { result } = renderHook(() => useRequestCode());
  await act(() => result.current.requestCode(email));
  expect(await getStorageData('is_first_login')).toBe('true');
});

test('an answer that comes after the member has gone on opens nothing', async () => {
  jest.clearAllMocks();
  mockSend.mockResolvedValue({ success: true });
  // Nothing sets this back, so tests that expect a screen to open have to stand above this one.
  mockIsFocused = false;
  const { result } = renderHook(() => useRequestCode());
  await act(() => result.current.requestCode(email));
  expect(mockNavigate).not.toHaveBeenCalled();
});
