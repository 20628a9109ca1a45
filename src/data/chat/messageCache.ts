import apiClient from '@/api/query/apiClient';
import type { TipTapDoc } from '@/data/richText/records';

import { mountUpdatedChatMessage, type PickedAttachment } from './localMessage';
import { getChatRoomMessagesKey } from './messageKeys';
import type { CachedMessages } from './messagePaging';
import type { ChatRoom, ChatRoomMessage } from './records';

const EMPTY_DOCUMENT: TipTapDoc = { type: 'doc', content: [{ type: 'text', text: '' }] };

type Update = {
  chatRoomUuid: string;
  chatDetails: ChatRoom;
  chatMessage?: ChatRoomMessage;
  body?: TipTapDoc;
  inputAttachments?: PickedAttachment[];
  communityId: number;
};

/**
 * Adds a message to the room's own cached list, the one opened at its newest messages. Replies
 * belong to their thread.
 */
export function updateChatRoomMessagesCache({
  chatRoomUuid,
  chatDetails,
  body = EMPTY_DOCUMENT,
  inputAttachments,
  chatMessage = mountUpdatedChatMessage({ body, chatDetails, inputAttachments }),
  communityId,
}: Update) {
  if (chatMessage.parent_message_id) return;
  apiClient.setQueryData<CachedMessages>(
    getChatRoomMessagesKey({ communityId, chatRoomUuid }),
    (oldData) => getUpdatedNewChatRoomMessageCache({ chatMessage, oldData }),
  );
}

/** With nothing cached there is nothing to write: the room would open as loaded and empty. */
export function getUpdatedNewChatRoomMessageCache({
  chatMessage,
  oldData,
}: {
  chatMessage: ChatRoomMessage;
  oldData: CachedMessages | undefined;
}): CachedMessages | undefined {
  if (!oldData?.pages?.length) return oldData;
  const isSame = ({ id }: ChatRoomMessage) => id === chatMessage.id;
  const isKnown = oldData.pages.some(({ records }) => records?.some(isSame));
  const lastPage = oldData.pages.at(-1);
  return mapRecords(oldData, (records, page) => {
    if (isKnown) return records.map((message) => (isSame(message) ? chatMessage : message));
    return page === lastPage ? [...records, chatMessage] : records;
  });
}

export function getUpdatedDeletedChatRoomMessageCache({
  messageId,
  oldData,
}: {
  messageId: number;
  oldData: CachedMessages | undefined;
}): CachedMessages | undefined {
  if (!oldData?.pages?.length) return oldData;
  return mapRecords(oldData, (records) => records.filter(({ id }) => id !== messageId));
}

type Page = CachedMessages['pages'][number];

const mapRecords = (
  data: CachedMessages,
  change: (records: ChatRoomMessage[], page: Page) => ChatRoomMessage[],
): CachedMessages => ({
  ...data,
  pages: data.pages.map((page) => ({ ...page, records: change(page.records ?? [], page) })),
});
