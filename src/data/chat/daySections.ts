import { format } from 'date-fns/format';
import { isSameYear } from 'date-fns/isSameYear';
import { isToday } from 'date-fns/isToday';
import { isYesterday } from 'date-fns/isYesterday';

import { getDateFnsLocale } from '@/i18n/dates';
import { t } from '@/i18n/translate';

export type Timed = { sent_at?: string | null; created_at?: string | null };

export const getMessageTimestamp = ({ sent_at, created_at }: Timed): string =>
  sent_at || created_at || '';

/** "Today", "Yesterday", "March 5", and the year with it when it is another one. */
export function getSectionListTitle(date: Date): string {
  if (isToday(date)) return t('chat.today');
  if (isYesterday(date)) return t('chat.yesterday');
  const pattern = isSameYear(date, new Date()) ? 'MMMM d' : 'PPP';
  return format(date, pattern, { locale: getDateFnsLocale() });
}
