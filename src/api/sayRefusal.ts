import { showToast } from '@/device/toast/showToast';
import { t, type TextKey } from '@/i18n/translate';

import { handleApiError } from './handleApiError';
import { isToldElsewhere } from './isToldElsewhere';
import { tellOutage } from './tellOutage';
import { UnansweredError } from './UnansweredError';
import { UnavailableError } from './UnavailableError';

/** Says in the server's words why a change wasn't made. */
export const sayRefusal = (error: Error) => sayRefusalAs(error, error.message);

/** The same in other words. Without an answer the change may have been made. */
export function sayRefusalAs(error: Error, text: string) {
  if (isToldElsewhere(error)) return;
  showToast(error instanceof UnansweredError ? t('errors.unanswered') : text);
}

/** The same in an alert, for what the member must not overlook. `refusal`: the title for one. */
export function alertReason(error: Error, refusal?: TextKey) {
  if (isToldElsewhere(error)) return;
  const title = error instanceof UnansweredError ? 'errors.unanswered' : refusal;
  handleApiError({ title: title && t(title), errorMessage: error.message, skipMonitoring: true });
}

/** The same with a text of the app. */
export function alertRefusal(error: Error, text: TextKey = 'errors.somethingWentWrong') {
  if (!isToldElsewhere(error)) handleApiError({ errorMessage: t(text) });
}

/** Says why a form wasn't sent, which stays as it is; `unanswered` when no answer came. */
export function alertUnsent(
  error: Error,
  unanswered: TextKey = 'errors.isKept',
  refusal?: TextKey,
) {
  // Some requests have told it: the alert shows once.
  if (error instanceof UnavailableError) return tellOutage();
  if (!(error instanceof UnansweredError)) return alertReason(error, refusal);
  handleApiError({ title: t('errors.unanswered'), errorMessage: t(unanswered) });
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
