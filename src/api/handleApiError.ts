import { captureMessage, setTag } from '@/config/crashReporting/crashReporting';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

type ApiError = {
  errorMessage: string;
  /** Reported instead of the shown message, which may be translated. */
  errorKeyMessage?: string;
  skipMonitoring?: boolean;
  title?: string;
};

/** Tells the member that a request failed, and reports it. */
export function handleApiError({
  errorMessage,
  errorKeyMessage,
  skipMonitoring = false,
  // Most messages end with the advice that the long title gives.
  title = t(
    errorMessage.endsWith(t('errors.advice')) ? 'errors.failed' : 'errors.somethingWentWrong',
  ),
}: ApiError) {
  showAlert(title, errorMessage.replace(`${title} `, ''));
  if (skipMonitoring) return;
  setTag('type', 'api');
  captureMessage(errorKeyMessage ?? errorMessage);
}
