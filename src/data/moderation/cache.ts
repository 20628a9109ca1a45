import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';
import { patchComment } from '@/data/comments/cache';
import type { Comment } from '@/data/comments/records';
import { updateGetPostCache } from '@/data/posts/cache';
import type { Post } from '@/data/posts/records';

/** What was reported. A reply is a comment here, too. */
export type Reported = { post?: Post; comment?: Comment };

const settled = { unresolved_flagged_reports_count: 0 };

/** Removes the flag from a post or comment without open reports. */
export function removeFlag(communityId: number, { post, comment }: Reported) {
  if (post?.id && post.space?.id) {
    keepThroughOlderAnswers([
      updateGetPostCache({
        params: { communityId, postId: post.id, spaceId: post.space.id },
        updater: (copy) => ({ ...copy, ...settled }),
      }),
    ]);
  }
  if (comment) {
    keepThroughOlderAnswers(patchComment(communityId, comment.post_id, comment.id, () => settled));
  }
}
