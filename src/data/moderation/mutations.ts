import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { sayNotSent } from '@/api/sayRefusal';
import {
  getApproveFlaggedContentUrl,
  getRejectFlaggedContentUrl,
  getReportContentUrl,
} from '@/api/urls/moderation';
import { forgetComment } from '@/data/comments/cache';
import { forgetPost } from '@/data/posts/cache';
import { POST_KEY, POSTS_KEY } from '@/data/posts/keys';
import { useCommunityId } from '@/data/session/useCommunityId';

import { type Reported, removeFlag } from './cache';
import { REPORT_REASON_TYPES, type ReportReason } from './records';

type Report = {
  communityId: number | string;
  contentId: number;
  contentType: string;
  reason: ReportReason;
};

export function useReportContentApi() {
  const { mutateAsync, isLoading } = useMutation(
    ({ communityId, contentId, contentType, reason }: Report) =>
      fetchRequest(
        getReportContentUrl({ communityId }),
        {
          method: 'POST',
          body: JSON.stringify({
            flagged_content: {
              flagged_contentable_type: contentType,
              flagged_contentable_id: contentId,
              reported_reason_type: REPORT_REASON_TYPES[reason],
              reported_reason_body: reason,
            },
          }),
        },
        true,
      ),
    { onError: sayNotSent },
  );
  return { reportContent: mutateAsync, isLoading };
}

type Review = Reported & { flaggedContentId: number };

/** Keeps what was reported. */
export function useApproveFlaggedContent() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ flaggedContentId }: Review) =>
      fetchRequest(
        getApproveFlaggedContentUrl({ communityId, flaggedContentId }),
        { method: 'PATCH' },
        true,
      ),
    {
      onSuccess: (_answer, reported) => removeFlag(communityId, reported),
      onError: (error) => console.error('Error approving flagged content:', error),
      refusal: 'moderation.errorApprovingFlaggedContent',
    },
  );
  return { approveFlaggedContent: mutateAsync, isLoading };
}

/** Removes what was reported. */
export function useRejectFlaggedContent() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ flaggedContentId }: Review) =>
      fetchRequest(
        getRejectFlaggedContentUrl({ communityId, flaggedContentId }),
        { method: 'PATCH' },
        true,
      ),
    {
      onSuccess(_answer, { post, comment }) {
        if (post) {
          forgetPost({ communityId, postId: post.id });
          if (post.space?.id)
            void apiClient.refetchQueries([POSTS_KEY, communityId, post.space.id]);
        }
        if (comment) {
          forgetComment(communityId, comment.post_id, comment);
          // Others may have commented since the post was loaded.
          void apiClient.invalidateQueries([POST_KEY, communityId, comment.post_id]);
        }
      },
      onError: (error) => console.error('Error rejecting flagged content:', error),
      refusal: 'moderation.errorRemovingFlaggedContent',
    },
  );
  return { rejectFlaggedContent: mutateAsync, isLoading };
}
