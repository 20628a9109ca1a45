import { useNavigation } from '@react-navigation/native';

import { PostItemSkeleton } from '@/components/skeleton/PostItemSkeleton';
import type { Comment } from '@/data/comments/records';
import { useGetCommentsMemberById } from '@/data/members/activity';
import type { AppNavigation, ScreenProps } from '@/routes/routes';

import { AccountCommentListTemplate } from './AccountCommentListTemplate';

/** What a member has written below posts. */
export function AccountCommentListScreen({ route }: ScreenProps<'AccountCommentListScreen'>) {
  const navigation = useNavigation<AppNavigation>();
  const { comments, isLoading, ...query } = useGetCommentsMemberById(route.params);

  // A reply shows in its conversation.
  const openComment = ({ id, parent_comment_id, post_id, space_id }: Comment) =>
    navigation.push('SingleCommentScreen', {
      commentId: parent_comment_id || id,
      postId: post_id,
      spaceId: space_id || 0,
      replyIdToScroll: id,
    });

  if (isLoading) return <PostItemSkeleton backgroundColor="transparent" />;
  return (
    <AccountCommentListTemplate comments={comments} query={query} onPressComment={openComment} />
  );
}
