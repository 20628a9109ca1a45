/*
 * Shows one comment of a post as a thread of its own, with a composer below. List and composer
 * share a single thread object, so they work on the same draft. Opening the full post takes unsent
 * words along to the place where that screen works with them, and coming back fetches them again
 * if they still belong here.
 */
import { useNavigation } from '@react-navigation/native';

import type { Comment } from '@/data/comments/records';
import type { Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { moveWords } from '@/data/writing/moveWords';
import { getDraft } from '@/data/writing/store';
import type { AppNavigation } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';
import { CommentComposer } from '@/screens/comments/CommentComposer';
import { CommentList } from '@/screens/comments/CommentList';
import { useCommentThread } from '@/screens/comments/useCommentThread';

import { CommentedPost } from './CommentedPost';

type SingleCommentProps = { post: Post; comment: Comment; replyIdToScroll?: number };

export function SingleComment({ post, comment, replyIdToScroll }: SingleCommentProps) {
  const navigation = useNavigation<AppNavigation>();
  const communityId = useCommunityId();
  const thread = useCommentThread({
    comments: [comment],
    postId: post.id,
    post,
    onlyCommentId: comment.id,
    replyIdToScroll,
    // With its only comment deleted, the screen has nothing left to show.
    onCommentDeleted: () => whenInFront(navigation, navigation.goBack),
  });

  const openPost = async () => {
    // The words are moved only after the editor has settled; moving them earlier could leave the
    // last input behind.
    await thread.editorRef.current?.settle();
    whenInFront(navigation, () => {
      void moveWords(thread.draftKey, thread.outboxKey, thread.answers);
      navigation.navigate('PostDetailsScreen', {
        postId: post.id,
        spaceId: post.space?.id,
        communityId: String(communityId),
      });
      // Back here, what still answers the comment comes along.
      whenInFront(navigation, () => {
        // Read on return and not before, because the draft may have been sent, emptied or pointed
        // at another comment meanwhile.
        const { answers } = getDraft(thread.outboxKey) ?? {};
        // The same move in the opposite direction. Words that answer another comment, or none,
        // stay with the post.
        if (answers?.commentId === comment.id) void moveWords(thread.outboxKey, thread.draftKey);
      });
    });
  };

  return (
    <>
      <CommentList
        thread={thread}
        highlightedReplyId={replyIdToScroll}
        ListHeaderComponent={<CommentedPost post={post} onOpen={() => void openPost()} />}
      />
      <CommentComposer thread={thread} canRecordAudio />
    </>
  );
}
