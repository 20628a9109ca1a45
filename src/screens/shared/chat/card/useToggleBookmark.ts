import { useCreateBookmark, useDeleteBookmarkApi } from '@/data/bookmarks/mutations';
import type { ChatRoomMessage } from '@/data/chat/records';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

/** Says at once that it is done, and later if it failed after all. */
export function useToggleBookmark(message?: ChatRoomMessage, listOpenedAt?: number) {
  const place = {
    bookmarkType: 'message',
    chatRoomUuid: message?.chat_room_uuid,
    parentMessageId: message?.parent_message_id,
    messageId: listOpenedAt,
  } as const;
  const { createBookmark } = useCreateBookmark(place);
  const { deleteBookmark } = useDeleteBookmarkApi(place);

  return () => {
    if (!message) return;
    const { id, bookmark_id: bookmarkId } = message;
    const request = bookmarkId ? deleteBookmark({ bookmarkId }) : createBookmark({ recordId: id });
    showToast(t(bookmarkId ? 'bookmarks.removeSuccess' : 'bookmarks.addedSuccess'));
    request.catch((error: Error) => showToast(error.message));
  };
}
