import { handleApiError } from '@/api/handleApiError';
import { UnavailableError } from '@/api/UnavailableError';
import { t } from '@/i18n/translate';

export function sayFailure(error: Error) {
  // An outage has been said by the request itself.
  if (error instanceof UnavailableError) return;
  handleApiError({ errorMessage: t('errors.somethingWentWrong') });
}
