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
  // Sweden writes its dates so.
  const { format: toDay } = new Intl.DateTimeFormat('sv-SE', { timeZone, dateStyle: 'short' });
  const days = new Map<string, Message[]>();
  for (const message of messages) {
    const day = toDay(new Date(getMessageTimestamp(message)));
    const messagesOfDay = days.get(day) ?? [];
    messagesOfDay.push(message);
    days.set(day, messagesOfDay);
  }
  return days;
}

/** "Today", "Yesterday", "March 5", and the year with it when it is another one. */
export function getSectionListTitle(date: Date): string {
  if (isToday(date)) return t('chat.today');
  if (isYesterday(date)) return t('chat.yesterday');
  const pattern = isSameYear(date, new Date()) ? 'MMMM d' : 'PPP';
  return format(date, pattern, { locale: getDateFnsLocale() });
}

/** Each title follows its messages: the list is drawn from the bottom up. */
export const flattenChatMessagesArray = <Message>(sections: DaySection<Message>[]) =>
  sections.flatMap(({ title, data }): (Message | string)[] => [...data, title]);

/** Messages and day titles for a list that is drawn from the bottom up: the newest first. */
export function getChatMessagesInFlashListSectionFormat<Message extends Timed>(
  messages: readonly Message[],
) {
  const timeOf = (message: Message) => Date.parse(getMessageTimestamp(message));
  const days = divideChatMessagesByDay([...messages].sort((a, b) => timeOf(b) - timeOf(a)));
  return flattenChatMessagesArray(
    [...days].map(([day, data]) => ({
      title: getSectionListTitle(new Date(`${day}T00:00`)),
      data,
    })),
  );
}
