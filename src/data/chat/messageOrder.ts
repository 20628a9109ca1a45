import { getMessageTimestamp, type Timed } from './daySections';

/** The oldest first; of two that were sent at the same time, the one that the platform knew first. */
export function compareMessages<T extends Timed & { id?: number }>(a: T, b: T): number {
  const [timeOfA, timeOfB] = [getMessageTimestamp(a), getMessageTimestamp(b)];
  if (timeOfA === timeOfB) return (a.id ?? 0) - (b.id ?? 0);
  return timeOfA < timeOfB ? -1 : 1;
}

/** Sorts in place, the oldest first. */
export const sortMessagesBySentAt = <T extends Timed & { id?: number }>(messages: T[]): T[] =>
  messages.sort(compareMessages);
