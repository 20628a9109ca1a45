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
  const { comment } = useGetComment({
    communityId: Number(communityId),
    postId: post?.id,
    commentId,
  });
  if (isLoading) return <PostDetailsSkeleton />;
  if (retry) return <RetryView onRetry={retry} />;
  if (!post?.id) return null;

  const shown = { communityId, postId: post.id, spaceId: post.space?.id ?? 0 };
  if (!comment?.id)
    return (
      <EmbeddedScreen
        name="PostDetailsScreen"
        whileLoading={<PostDetailsSkeleton />}
        paramsFromProps={shown}
      />
    );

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
