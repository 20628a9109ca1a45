import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

/** Throttles the alert: failures with less time between them belong to the same outage. */
const CALM_MS = 5 * 60_000;

let noticedAt = -Infinity;

/** Says that the platform is down for maintenance, with `isToldOnce` only at the outage's beginning. */
export function tellOutage({ isToldOnce = false } = {}) {
  const isKnown = Date.now() - noticedAt < CALM_MS;
  noticedAt = Date.now();
  if (isToldOnce && isKnown) return;
  showAlert(t('errors.serviceUnavailable'), t('errors.serviceUnavailableDescription'));
}
