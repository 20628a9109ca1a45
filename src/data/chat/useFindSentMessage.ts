import { ask } from '@/api/createOnce';
import { flattenPages } from '@/api/query/paging';
import { forgetUnanswered } from '@/api/unanswered';
import { getChatRoomMessages } from '@/api/urls/chat';
import { isStoredForm, type SentText } from '@/data/richText/sentText';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';

import type { MessagePage } from './messagePaging';
import { getSendingPlace } from './pendingMessages';

/** Looks for a message of the member that may have arrived in the room or thread. */
export function useFindSentMessage(place: { chatRoomUuid: string; parentMessageId?: number }) {
  const communityId = useCommunityId();
  const memberId = useCommunityMemberContext().currentCommunityMember?.id;
  return async (sent: SentText) => {
    const page = await ask<MessagePage>(getChatRoomMessages({ communityId, ...place }));
    const arrived = flattenPages({ pages: [page] }).find(
      ({ sender, rich_text_body, created_at }) =>
        sender?.community_member_id === memberId && isStoredForm(sent, rich_text_body, created_at),
    );
    if (arrived) void forgetUnanswered(getSendingPlace({ communityId, ...place }));
    return arrived?.id;
  };
}
