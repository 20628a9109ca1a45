import { t } from '@/i18n/translate';

/** The platform is down for maintenance and will be back. */
export class UnavailableError extends Error {
  constructor() {
    super(t('errors.serviceUnavailable'));
  }
}
