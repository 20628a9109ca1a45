import { ask } from '@/api/createOnce';
import { asList } from '@/api/query/asList';
import type { PagedResponse } from '@/api/query/paging';
import { forgetUnanswered } from '@/api/unanswered';
import { getCommentsByMemberId } from '@/api/urls/members';
import { isStoredForm, type SentText } from '@/data/richText/sentText';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';

import type { Comment } from './records';
import { getNewCommentUrl } from './useSendComment';

/** Looks for a comment or reply of the member that may have arrived below the post. */
export function useFindSentComment(postId: number) {
  const communityId = useCommunityId();
  const { currentCommunityMember: member } = useCommunityMemberContext();
  return async (sent: SentText) => {
    const url = getCommentsByMemberId({ communityId, memberId: member?.id ?? 0, pageParam: 1 });
    const { records } = await ask<PagedResponse<Comment>>(url);
    const arrived = asList(records).find(
      ({ post_id, tiptap_body, created_at }) =>
        post_id === postId && isStoredForm(sent, tiptap_body, created_at),
    );
    if (!arrived) return undefined;
    void forgetUnanswered(getNewCommentUrl(communityId, postId, arrived.parent_comment_id));
    return arrived.id;
  };
}
