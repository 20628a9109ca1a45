import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { Comment, Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { AppNavigation } from '@/routes/routes';
import { CommentComposer } from '@/screens/shared/comments/CommentComposer';
import { CommentList } from '@/screens/shared/comments/CommentList';
import { useCommentThread } from '@/screens/shared/comments/useCommentThread';

import { CommentedPost } from './CommentedPost';

type SingleCommentProps = { post: Post; comment: Comment; replyIdToScroll?: number };

/** The rows above the reply have their height by then. */
const LAYOUT_MS = 1000;

export function SingleComment({ post, comment, replyIdToScroll }: SingleCommentProps) {
  const navigation = useNavigation<AppNavigation>();
  const communityId = useCommunityId();
  const thread = useCommentThread({
    comments: [comment],
    post,
    isSingleComment: true,
    onCommentDeleted: () => navigation.goBack(),
  });

  const replyIndex = thread.rows.findIndex(({ id }) => id === String(replyIdToScroll));
  const isReplyThere = replyIndex > 0;
  const showReply = useEffectEvent(
    () =>
      void thread.listRef.current?.scrollToIndex({
        index: replyIndex,
        viewPosition: 0.5,
        animated: true,
      }),
  );
  useEffect(() => {
    if (!isReplyThere) return;
    const timer = setTimeout(() => showReply(), LAYOUT_MS);
    return () => clearTimeout(timer);
  }, [isReplyThere]);

  const openPost = () =>
    navigation.navigate('PostDetailsScreen', {
      postId: post.id,
      spaceId: post.space?.id,
      communityId: String(communityId),
    });

  return (
    <>
      <CommentList
        thread={thread}
        highlightedReplyId={replyIdToScroll}
        ListHeaderComponent={<CommentedPost post={post} onOpen={openPost} />}
      />
      <CommentComposer thread={thread} canRecordAudio />
    </>
  );
}
