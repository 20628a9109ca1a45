import { StyleSheet, View } from 'react-native';

import { RetryView } from '@/components/containers/RetryView';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { useTheme } from '@/components/theme/useTheme';
import { useGetComment } from '@/data/comments/queries';
import { useGetPostApi } from '@/data/posts/queries';
import { useLeaveOtherSpace } from '@/data/spaces/useEnterSpace';
import { t } from '@/i18n/translate';
import type { EmbeddableScreenProps, SingleCommentParams } from '@/routes/routes';
import { CommentCardSkeleton } from '@/screens/comments/CommentCardSkeleton';
import { useHasReply } from '@/screens/comments/useHasReply';
import { ModerationProvider } from '@/screens/moderation/ModerationProvider';

import { usePostHeader } from '../header/usePostHeader';
import { usePostFailure } from '../usePostFailure';
import { LeftReply } from './LeftReply';
import { SingleComment } from './SingleComment';

/** One comment with its replies, for whoever comes for it and not for its post. */
export function SingleCommentScreen({
  route,
  paramsFromProps,
}: EmbeddableScreenProps<'SingleCommentScreen'>) {
  const { background } = useTheme();
  const params = paramsFromProps ?? route?.params;
  if (!params) return null;
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <ModerationProvider isComingFromSingleCommentScreen>
        {/* Text that was typed for one comment must not end up below another. */}
        <LoadedComment key={params.commentId} {...params} />
      </ModerationProvider>
    </View>
  );
}

function LoadedComment({
  postId,
  spaceId: knownSpaceId,
  commentId,
  replyIdToScroll,
  ...origin
}: SingleCommentParams) {
  const commentQuery = useGetComment({
    postId: Number(postId),
    commentId: Number(commentId),
  });
  const { comment } = commentQuery;
  // Notifications may leave it out.
  const spaceId = knownSpaceId ?? comment?.space_id;
  const postQuery = useGetPostApi({ postId, spaceId });
  const { data: post } = postQuery;
  useLeaveOtherSpace(spaceId);
  usePostHeader({ post, refetchPost: postQuery.refetch, ...origin });
  const hasWords = useHasReply(Number(postId), Number(commentId));
  const failure = usePostFailure([postQuery, { ...commentQuery, data: comment }], {
    ...origin,
    hasWords,
  });

  if (failure === 'unreachable') {
    const retry = () => void Promise.all([postQuery.refetch(), commentQuery.refetch()]);
    return <RetryView onRetry={retry} />;
  }
  if (failure) {
    return (
      <>
        <View style={styles.message}>
          <EmptyMessage
            title={t('post.commentNotFound')}
            description={t('post.commentNotFoundDescription')}
          />
        </View>
        <LeftReply postId={Number(postId)} commentId={Number(commentId)} comment={comment} />
      </>
    );
  }
  if (!post?.id || !comment?.id) return <CommentCardSkeleton />;
  return (
    <SingleComment
      post={post}
      comment={comment}
      replyIdToScroll={replyIdToScroll ? Number(replyIdToScroll) : undefined}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  message: { flex: 1, justifyContent: 'center', padding: 20 },
});
