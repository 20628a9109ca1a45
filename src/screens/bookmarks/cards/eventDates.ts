import { format } from 'date-fns/format';

import type { BookmarkedEvent } from '@/data/bookmarks/records';
import { getDateFnsLocale } from '@/i18n/dates';

function parse(text: string | null | undefined) {
  const date = new Date(text ?? '');
  return Number.isNaN(date.getTime()) ? undefined : date;
}

const getTime = (date: Date) => format(date, 'HH:mm\u00a0aa', { locale: getDateFnsLocale() });

/** The texts of an event's date; what is not known is left out. */
export function getEventDates({ starts_at, ends_at }: BookmarkedEvent) {
  const start = parse(starts_at);
  const end = parse(ends_at);
  if (!start) return { day: '–', month: '', line: '' };
  const times = [start, end].flatMap((date) => (date ? [getTime(date)] : []));
  return {
    day: format(start, 'd'),
    month: format(start, 'MMM'),
    line: `${format(start, 'MMM d')} • ${times.join(' - ')}`,
  };
}
