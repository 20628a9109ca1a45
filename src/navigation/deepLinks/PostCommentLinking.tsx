/*
 * Loads a link's post and then its comment, and draws one of two screens in the same route: the
 * post's details while the comment is awaited or once it is given up, else the comment's own
 * screen. The post's loading, retry and missing states come first, since both screens need its id.
 */
import { useState } from 'react';

import { RetryView } from '@/components/containers/RetryView';
import { useGetComment } from '@/data/comments/queries';
import type { ScreenProps } from '@/routes/routes';
import { PostDetailsSkeleton } from '@/screens/posts/PostDetailsSkeleton';

import { EmbeddedScreen } from '../groups/EmbeddedScreen';
import { useLinkedPost } from './useLinkedPost';

/** Shows the post until its comment is there, and for good when the comment can't be loaded. */
export function PostCommentLinking({ route }: ScreenProps<'PostCommentLinking'>) {
  const { post, isLoading, retry, communityId } = useLinkedPost(route.params, 'post comment');
  const commentId = Number(route.params.commentId);
  const { comment, isError } = useGetComment({
    communityId: Number(communityId),
    postId: post?.id,
    commentId,
  });
  // For good: by the time a later try succeeds, the member may be writing below the post.
  const [missedId, setMissedId] = useState<number>();
  // An id instead of a flag, so that another comment in this route gets a try of its own.
  const isForPost = missedId === commentId;
  // Set while rendering, so React renders again before it draws the children; once the ids match,
  // it isn't set again.
  if (isError && !comment && !isForPost) setMissedId(commentId);
  if (isLoading) return <PostDetailsSkeleton />;
  if (retry) return <RetryView onRetry={retry} />;
  if (!post?.id) return null;

  const shown = { communityId, postId: post.id, spaceId: post.space?.id ?? 0 };
  if (isForPost || !comment?.id)
    return (
      <EmbeddedScreen
        name="PostDetailsScreen"
        whileLoading={<PostDetailsSkeleton />}
        paramsFromProps={{ ...shown, awaitsComment: !isForPost }}
      />
    );

  // Comment 31 below parent 12 opens 12 and scrolls to reply 31. Without a parent this is 0 or
  // NaN, so the comment itself opens, with no reply to scroll to.
  const parentId = Number(comment.parent_comment_id);
  return (
    <EmbeddedScreen
      name="SingleCommentScreen"
      whileLoading={<PostDetailsSkeleton />}
      paramsFromProps={{
        ...shown,
        commentId: parentId || commentId,
        replyIdToScroll: parentId ? comment.id : undefined,
        isComingFromPushNotification: true,
      }}
    />
  );
}
