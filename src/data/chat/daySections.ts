import { format } from 'date-fns/format';
import { isSameYear } from 'date-fns/isSameYear';
import { isToday } from 'date-fns/isToday';
import { isYesterday } from 'date-fns/isYesterday';

import { getDateFnsLocale } from '@/i18n/dates';
import { t } from '@/i18n/translate';

export type Timed = { sent_at?: string | null; created_at?: string | null };

export type DaySection<Message> = { title: string; data: Message[] };

export const getMessageTimestamp = ({ sent_at, created_at }: Timed): string =>
  sent_at || created_at || '';

/** The messages by their day ("yyyy-MM-dd"), in the order of the list; by default in local time. */
export function divideChatMessagesByDay<Message extends Timed>(
  messages: readonly Message[],
  timeZone?: string,
): Map<string, Message[]> {
  const toDay = timeZone ? dayFormatIn(timeZone) : (date: Date) => format(date, 'yyyy-MM-dd');
  const days = new Map<string, Message[]>();
  for (const message of messages) {
    const day = toDay(new Date(getMessageTimestamp(message)));
    const messagesOfDay = days.get(day);
    if (messagesOfDay) messagesOfDay.push(message);
    else days.set(day, [message]);
  }
  return days;
}

/** The Swedish locale writes dates as "yyyy-MM-dd". */
const dayFormatIn = (timeZone: string) =>
  new Intl.DateTimeFormat('sv-SE', { timeZone, dateStyle: 'short' }).format;

/** "Today", "Yesterday", "March 5", and the year with it when it is another one. */
export function getSectionListTitle(date: Date): string {
  if (isToday(date)) return t('chat.today');
  if (isYesterday(date)) return t('chat.yesterday');
  const pattern = isSameYear(date, new Date()) ? 'MMMM d' : 'PPP';
  return format(date, pattern, { locale: getDateFnsLocale() });
}

/** Each title follows its messages: the list is drawn from the bottom up. */
export const flattenChatMessagesArray = <Message>(
  sections: DaySection<Message>[],
): (Message | string)[] => sections.flatMap(({ title, data }) => [...data, title]);

/** Messages and day titles for a chat list that is drawn from the bottom up: the newest first. */
export function getChatMessagesInFlashListSectionFormat<Message extends Timed>(
  messages: readonly Message[],
): (Message | string)[] {
  const timeOf = (message: Message) => Date.parse(getMessageTimestamp(message));
  const newestFirst = [...messages].sort((a, b) => timeOf(b) - timeOf(a));
  const sections = [...divideChatMessagesByDay(newestFirst)].map(([day, data]) => ({
    title: getSectionListTitle(new Date(`${day}T00:00`)),
    data,
  }));
  return flattenChatMessagesArray(sections);
}
