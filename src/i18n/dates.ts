import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { format as formatDate } from 'date-fns/format';
import { formatDistance } from 'date-fns/formatDistance';
import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameYear } from 'date-fns/isSameYear';
import { isValid } from 'date-fns/isValid';
import type { Locale } from 'date-fns/locale';
import { enUS } from 'date-fns/locale/en-US';
import { ptBR } from 'date-fns/locale/pt-BR';
import { toDate } from 'date-fns/toDate';

import { getNow } from './now';
import type { Language } from './texts/languages';
import { getLanguage, t } from './translate';

/** A date, or the text of one as the server writes it. */
type Instant = Date | string | number;
type Maybe<Value> = Value | null | undefined;

const CLOCK_TIME = 'h:mm aa';
const LONG_DAY = 'EEEE, d MMMM, yyyy';

const locales: Record<Language, Locale> = { en: enUS, pt: ptBR };

/** For callers with patterns of their own. */
export const getDateFnsLocale = () => locales[getLanguage()];

/** A line never ends between a number and what it counts, a short word before it, or the last word. */
const holdTogether = (text: string) =>
  text.replace(/(?:(?<!\S)\S{1,2} )?\d.*|\S+ \S+$/, (end) => end.replaceAll(' ', '\u00a0'));

/** A line never ends between a time and its half of the day. */
const format = (date: Instant, pattern: string) =>
  formatDate(date, pattern, { locale: getDateFnsLocale() }).replace(/ (?=[AP]M$)/, '\u00a0');

function parse(instant: Maybe<Instant>): Date | undefined {
  // An absent date must not become 1970, as it would in the library.
  const date = instant ? toDate(instant) : undefined;
  return isValid(date) ? date : undefined;
}

type FormatDistance = typeof formatDistance | typeof formatDistanceStrict;

function describeDistance(write: FormatDistance, date: Date | undefined, addSuffix: boolean) {
  if (!date) return '';
  const now = getNow();
  const options = { addSuffix, locale: getDateFnsLocale() };
  // Seconds would be wrong a moment later, and what has just come in is no event of the future.
  const isThisMinute = Math.abs(date.getTime() - now) < 60_000;
  return holdTogether(
    isThisMinute ? formatDistance(date, date, options) : write(date, now, options),
  );
}

/** "3 hours", "3 hours ago". Components read texts that age through `useAsOfNow`. */
export const getTimeDistanceFromNowStrict = (instant: Maybe<Instant>, addSuffix = false) =>
  describeDistance(formatDistanceStrict, parse(instant), addSuffix);

/** "about 3 hours", "about 3 hours ago". */
export const getTimeDistanceFromNow = (instant: Maybe<Instant>, addSuffix = false) =>
  describeDistance(formatDistance, parse(instant), addSuffix);

/** "3:00 PM - 5:00 PM", with the day in front when asked or when the event lasts a day or more. */
export function getEventTime(
  startsAt: Maybe<Instant>,
  endsAt: Maybe<Instant>,
  { includeDay = false } = {},
) {
  const start = parse(startsAt);
  const end = parse(endsAt);
  if (!start || !end) return '';

  const startTime = format(start, CLOCK_TIME);
  const endTime = format(end, CLOCK_TIME);
  const startDay = format(start, 'LLL dd');
  if (differenceInDays(end, start) >= 1) {
    return `${startDay} • ${startTime} - ${format(end, 'dd LLL')} • ${endTime}`;
  }
  return includeDay ? `${startDay} • ${startTime} - ${endTime}` : `${startTime} - ${endTime}`;
}

/** The end has a date only when the event lasts a day or more. */
export function getEventDateAndTime(startsAt: Maybe<Instant>, endsAt: Maybe<Instant>) {
  const start = parse(startsAt);
  const end = parse(endsAt);
  if (!start || !end) return { startDate: '', startTime: '', endDate: '', endTime: '' };

  return {
    startDate: format(start, LONG_DAY),
    startTime: format(start, CLOCK_TIME),
    endDate: differenceInDays(end, start) >= 1 ? format(end, LONG_DAY) : '',
    endTime: format(end, CLOCK_TIME),
  };
}

/** What stands on a leaf of a calendar: "05" and "Jan". */
export function getDayAndMonth(instant: Maybe<Instant>) {
  const date = parse(instant);
  return date ? { day: format(date, 'dd'), month: format(date, 'LLL') } : { day: '', month: '' };
}

/** "01:05", "01:02:05". */
export function formatSecondsToHoursMinutes(duration: number) {
  const hours = Math.floor(duration / 3600);
  const minutes = Math.floor(duration / 60) % 60;
  const seconds = Math.floor(duration) % 60;
  return (hours > 0 ? [hours, minutes, seconds] : [minutes, seconds])
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}

/** Where messages have no day titles above them, those older than a day carry their date. */
export function getMessageSendTime({
  sendTime,
  isThreadsChat,
}: {
  sendTime: Maybe<Instant>;
  isThreadsChat: boolean;
}) {
  const date = parse(sendTime);
  if (!date) return '';
  if (isThreadsChat) {
    const age = getNow() - date.getTime();
    if (age < 60_000) return t('chat.justNow');
    if (age > 24 * 3_600_000) return format(date, 'MMM d, h:mm a');
  }
  return format(date, 'p');
}

/** The shortest form that still says when: "5m", "3:04pm", "3d", "5 Jan". */
export function getChatRoomMessageTime(sentAt: Maybe<Instant>) {
  const date = parse(sentAt);
  if (!date) return '';

  const now = getNow();
  const minutes = differenceInMinutes(now, date);
  if (minutes < 1) return t('chat.justNow');
  if (minutes < 60) return `${minutes}m`;

  const clockTime = format(date, 'h:mma').toLowerCase();
  if (isSameDay(date, now)) return clockTime;

  const days = differenceInCalendarDays(now, date);
  if (days < 2) return `${t('chat.yesterday')}, ${clockTime}`;
  if (days < 7) return `${days}d`;
  return format(date, isSameYear(date, now) ? 'd MMM' : 'dd MMM yyyy');
}
