import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { useGetComment } from '@/data/comments/queries';
import { useGetPostApi } from '@/data/posts/queries';
import { useCommunityId } from '@/data/session/useCommunityId';
import { panWindowOverKeyboard } from '@/device/softKeyboard/softKeyboard';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { navigateTo, toHome, toNotifications } from '@/routes/navigateTo';
import type { EmbeddableScreenProps, SingleCommentParams } from '@/routes/routes';
import { CommentCardSkeleton } from '@/screens/shared/comments/CommentCardSkeleton';
import { ModerationProvider } from '@/screens/shared/moderation/ModerationProvider';

import { SingleComment } from './SingleComment';

/** One comment with its replies, for whoever comes for it and not for its post. */
export function SingleCommentScreen({
  route,
  paramsFromProps,
}: EmbeddableScreenProps<'SingleCommentScreen'>) {
  const { background } = useTheme();
  const navigation = useNavigation();
  const params = { ...route?.params, ...paramsFromProps } as SingleCommentParams;
  const commentId = Number(params.commentId);
  const postId = Number(params.postId);
  const communityId = useCommunityId(Number(params.communityId));

  const postQuery = useGetPostApi({ communityId, postId, spaceId: params.spaceId });
  const commentQuery = useGetComment({ communityId: String(communityId), postId, commentId });
  const post = postQuery.data;
  const { comment } = commentQuery;

  useEffect(() => panWindowOverKeyboard(), []);

  const isMissing = (postQuery.isError && !post) || (commentQuery.isError && !comment);
  const { isComingFromPushNotification } = params;
  useEffect(() => {
    if (!isMissing) return;
    showToast(t('errors.somethingWentWrong'));
    navigateTo(navigation, isComingFromPushNotification ? toNotifications() : toHome());
  }, [isMissing, isComingFromPushNotification, navigation]);

  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <ModerationProvider isComingFromSingleCommentScreen>
        {post?.id && comment?.id ? (
          <SingleComment
            key={commentId}
            post={post}
            comment={comment}
            replyIdToScroll={Number(params.replyIdToScroll)}
          />
        ) : (
          <CommentCardSkeleton />
        )}
      </ModerationProvider>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
