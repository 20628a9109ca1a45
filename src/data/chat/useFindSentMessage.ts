import { ask } from '@/api/createOnce';
import { flattenPages } from '@/api/query/paging';
import { getChatRoomMessages } from '@/api/urls/chat';
import type { FindSent } from '@/data/drafts/sending';
import { isNewer } from '@/data/drafts/sendOnce';
import { isSameBody, isSameText } from '@/data/richText/isSameBody';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';

import type { MessagePage } from './messagePaging';
import type { ChatRoomMessage } from './records';

/** Looks in a room or thread for a message that may have arrived, or for its new text. */
export function useFindSentMessage(place: {
  chatRoomUuid: string;
  parentMessageId?: number;
}): FindSent<ChatRoomMessage> {
  const communityId = useCommunityId();
  const memberId = useCommunityMemberContext().currentCommunityMember?.id;
  return async (outgoing) => {
    const { edits, text, after } = outgoing;
    const isSent = (message: ChatRoomMessage) =>
      edits
        ? message.id === edits.message.id && isSameText(message.rich_text_body?.body, text)
        : message.sender?.community_member_id === memberId &&
          isNewer(outgoing, message) &&
          isSameBody(message.rich_text_body, outgoing);
    const look = async (id?: number) => {
      const page = await ask<MessagePage>(getChatRoomMessages({ communityId, ...place, id }));
      return { ...page, found: flattenPages({ pages: [page] }).find(isSent) };
    };
    const newest = await look();
    // Others may have written more than a page since: then it stands behind what was known before it.
    const anchor = edits?.message.id ?? after;
    const isInReach = !anchor || !newest.has_previous_page || (newest.first_id ?? 0) <= anchor;
    return newest.found || isInReach ? newest.found : (await look(anchor)).found;
  };
}
