import { asList } from '@/api/query/asList';

import { sortMessagesBySentAt } from './messageOrder';
import type { CachedMessages } from './messagePaging';
import type { ChatRoomMessage } from './records';

/** The messages of all loaded pages, deduped, the oldest first. */
export function getStoredMessages(data: CachedMessages | undefined): ChatRoomMessage[] {
  const messages = new Map<number, ChatRoomMessage>();
  // The first page was fetched last, so its records win. Sorting a list that is nearly in order is
  // cheap.
  for (const page of [...(data?.pages ?? [])].reverse()) {
    for (const record of asList(page?.records)) if (record.id) messages.set(record.id, record);
  }
  return sortMessagesBySentAt([...messages.values()]);
}
