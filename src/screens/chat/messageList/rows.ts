import { getMessageTimestamp, getSectionListTitle, type Timed } from '@/data/chat/daySections';

export type MessageRow<Message> =
  | { key: string; title: string }
  | { key: string; title?: undefined; message: Message; isGrouped: boolean };

export const startOfToday = () => new Date().setHours(0, 0, 0, 0);

type Options<Message> = {
  /** The start of today. Components pass it, to be drawn again when the day changes. */
  today?: number;
  hasDayTitles?: boolean;
  /** By default the message's id. */
  getKey?: (message: Message) => string;
  /** Whether a message continues the one right above it, sent so many milliseconds before. */
  continues?: (message: Message, above: Message, pause: number) => boolean;
};

/** The rows of a message list, the oldest first, each day below its title. */
export function getMessageRows<Message extends Timed & { id: number | string }>(
  messages: readonly Message[],
  {
    today = startOfToday(),
    hasDayTitles = true,
    getKey = ({ id }) => String(id),
    continues,
  }: Options<Message> = {},
): MessageRow<Message>[] {
  const rows: MessageRow<Message>[] = [];
  let above: Message | undefined;
  let time = 0;
  let endOfDay = -Infinity;
  for (const message of messages) {
    // A message that is being sent comes last, whatever the device's clock says.
    const timeAbove = time;
    time = Math.max(time, Date.parse(getMessageTimestamp(message)) || 0);
    if (hasDayTitles && time >= endOfDay) {
      const day = new Date(time);
      endOfDay = new Date(day.getFullYear(), day.getMonth(), day.getDate() + 1).getTime();
      above = undefined;
      // No title when all messages are from today.
      if (rows.length > 0 || time < today) {
        const title = getSectionListTitle(day);
        rows.push({ key: title, title });
      }
    }
    const isGrouped = Boolean(above && continues?.(message, above, time - timeAbove));
    rows.push({ key: getKey(message), message, isGrouped });
    above = message;
  }
  return rows;
}
