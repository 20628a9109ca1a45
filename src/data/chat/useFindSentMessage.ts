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

/** Looks among the newest messages of a room or thread for one that may have arrived, or its new text. */
export function useFindSentMessage(place: {
  chatRoomUuid: string;
  parentMessageId?: number;
}): FindSent<ChatRoomMessage> {
  const communityId = useCommunityId();
  const memberId = useCommunityMemberContext().currentCommunityMember?.id;
  return async (outgoing) => {
    const { edits, text } = outgoing;
    const page = await ask<MessagePage>(getChatRoomMessages({ communityId, ...place }));
    return flattenPages({ pages: [page] }).find((message) =>
      edits
        ? message.id === edits.message.id && isSameText(message.rich_text_body?.body, text)
        : message.sender?.community_member_id === memberId &&
          isNewer(outgoing, message) &&
          isSameBody(message.rich_text_body, outgoing),
    );
  };
}
