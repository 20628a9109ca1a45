import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';

import { getDateFnsLocale } from '@/i18n/dates';

type DrippedDateInfo = {
  /** The release lies ahead; one that is due this very moment counts as ahead. */
  shouldShowDrippedDate: boolean;
  formattedDrippedAt: string | null;
};

const NO_RELEASE: DrippedDateInfo = { shouldShowDrippedDate: false, formattedDrippedAt: null };

/** Within a sentence, where the default stands alone. */
export const DATE_THEN_HOUR = "MMM dd yyyy 'at' hh\u00a0a";

/** When a section or a lesson opens. */
export function getDrippedDateInfo(
  drippedAt: string | null | undefined,
  pattern = "hh\u00a0a 'on' MMM dd yyyy",
  now = Date.now(),
): DrippedDateInfo {
  const release = drippedAt ? new Date(drippedAt) : undefined;
  if (!release || !isValid(release)) return NO_RELEASE;
  return {
    shouldShowDrippedDate: release.getTime() >= now,
    formattedDrippedAt: format(release, pattern, { locale: getDateFnsLocale() }),
  };
}
