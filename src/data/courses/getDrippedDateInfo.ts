import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';

import { getDateFnsLocale } from '@/i18n/dates';
import { t } from '@/i18n/translate';

type DrippedDateInfo = {
  /** The release lies ahead; one that is due this very moment counts as ahead. */
  shouldShowDrippedDate: boolean;
  formattedDrippedAt: string | null;
};

const NO_RELEASE: DrippedDateInfo = { shouldShowDrippedDate: false, formattedDrippedAt: null };

/** When a section or a lesson opens; sentences have a pattern of their own for it. */
export function getDrippedDateInfo(
  drippedAt: string | null | undefined,
  pattern = t('course.opening'),
  now = Date.now(),
): DrippedDateInfo {
  const release = drippedAt ? new Date(drippedAt) : undefined;
  if (!release || !isValid(release)) return NO_RELEASE;
  return {
    shouldShowDrippedDate: release.getTime() >= now,
    formattedDrippedAt: format(release, pattern, { locale: getDateFnsLocale() }),
  };
}
