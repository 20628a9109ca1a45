import { showToast } from '@/device/toast/showToast';
import { t, type TextKey } from '@/i18n/translate';

import { handleApiError } from './handleApiError';
import { isToldElsewhere } from './isToldElsewhere';
import { UnansweredError } from './UnansweredError';

/** Says in the server's words why a change wasn't made. */
export function sayRefusal(error: Error) {
  if (!isToldElsewhere(error)) showToast(error.message);
}

/** Without an answer it may have been done all the same. */
const withDoubt = (text: string, error: Error) =>
  error instanceof UnansweredError ? `${text} ${t('errors.noAnswer')}` : text;

/** The same in an alert, for what the member must not overlook. */
export function alertReason(error: Error) {
  if (isToldElsewhere(error)) return;
  handleApiError({ errorMessage: withDoubt(error.message, error), skipMonitoring: true });
}

/** Such an alert in words of the app. */
export function alertRefusal(error: Error, text: TextKey = 'errors.somethingWentWrong') {
  if (!isToldElsewhere(error)) handleApiError({ errorMessage: t(text) });
}

/** Says that the member has their words back. */
export function alertUnsent(error: Error, text: TextKey) {
  if (!isToldElsewhere(error)) handleApiError({ errorMessage: withDoubt(t(text), error) });
}

/**
 * Says that something wasn't sent. For what the platform can't be asked about afterwards: without
 * an answer it may have arrived all the same.
 */
export function sayNotSent(error: Error) {
  if (isToldElsewhere(error)) return;
  const isOpen = error instanceof UnansweredError;
  showToast(t(isOpen ? 'errors.noAnswer' : 'errors.somethingWentWrong'));
}
