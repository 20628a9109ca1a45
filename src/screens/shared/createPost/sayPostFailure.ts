import { handleApiError } from '@/api/handleApiError';
import { UnavailableError } from '@/api/UnavailableError';
import { playHaptic } from '@/device/haptics/haptics';
import { t } from '@/i18n/translate';

/** For a post that was not taken; the form keeps what was written. */
export function sayPostFailure(error: Error) {
  playHaptic('error');
  // An outage has been said by the request itself.
  if (error instanceof UnavailableError) return;
  handleApiError({ errorMessage: t('errors.unableToCreatePost') });
}
