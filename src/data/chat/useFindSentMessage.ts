import { ask } from '@/api/ask';
import { hasId, hasRecords } from '@/api/isAnswer';
import { getChatRoomMessage, getChatRoomMessages } from '@/api/urls/chat';
import { isSameBody, isSameText } from '@/data/richText/isSameBody';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import { type FindSent, isNewer } from '@/data/writing/sendOnce';

import { keepFormat } from './keepFormat';
import { type MessagePage, roomPaging } from './messagePaging';
import type { ChatRoomMessage } from './records';

/** Looks in a room or thread for a message that may have arrived, or for its new text. */
export function useFindSentMessage(place: {
  chatRoomUuid: string;
  parentMessageId?: number;
}): FindSent<ChatRoomMessage> {
  const communityId = useCommunityId();
  const memberId = useCommunityMemberContext().currentCommunityMember?.id;
  return async (outgoing) => {
    const { edits } = outgoing;
    if (edits) {
      const { chatRoomUuid } = place;
      const message = await ask<ChatRoomMessage>(
        getChatRoomMessage({ communityId, chatRoomUuid, id: edits.message.id }),
        hasId,
      );
      return isSameText(message.rich_text_body?.body, keepFormat(outgoing)) ? message : undefined;
    }
    const isSent = (message: ChatRoomMessage) =>
      message.sender?.community_member_id === memberId &&
      isNewer(outgoing, message) &&
      isSameBody(message.rich_text_body, outgoing);
    // Others may have written pages of messages since.
    const isOlder = (message: ChatRoomMessage) => !isNewer(outgoing, message);
    const look = async (id?: number): Promise<ChatRoomMessage | undefined> => {
      const url = getChatRoomMessages({ communityId, ...place, id });
      const page = await ask<MessagePage>(url, hasRecords);
      const found = page.records.find(isSent);
      const next = roomPaging.getNextPageParam(page);
      return found || !next || page.records.some(isOlder) ? found : look(next);
    };
    return look();
  };
}
