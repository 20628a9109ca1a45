/*
 * Supplies the handlers for editing and deleting a post. Editing opens the full-screen editor at
 * once; deleting asks in an action sheet first, and only then sends the request and leaves the
 * screen.
 */
import { useNavigation } from '@react-navigation/native';

import { alertReason } from '@/api/sayRefusal';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useTheme } from '@/components/theme/useTheme';
import { useDeletePostApi } from '@/data/posts/mutations';
import type { Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';

type Options = { post: Post; spaceId: number };

export function useEditAndDeletePost({ post, spaceId }: Options) {
  const { labels, messaging } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  const communityId = useCommunityId();
  const { showActionSheet } = useCustomActionSheet();
  const { deletePost } = useDeletePostApi({ postId: post.id, spaceId });

  // The order counts: a refused deletion throws before the toast, so the member stays on the post
  // and sees the reason instead of a success message.
  const remove = async () => {
    await deletePost();
    showToast(t('post.deleteSuccess'));
    // The member may have opened something else during the request, and going back at once would
    // then close the wrong screen.
    whenInFront(navigation, navigation.goBack);
  };

  return {
    onPressEdit: () =>
      navigation.navigate('FullScreenModalNavigator', {
        screen: 'EditPostScreen',
        params: { post, communityId },
      }),

    onPressDelete: () =>
      showActionSheet(
        {
          title: t('post.actions.deleteConfirmation'),
          options: [t('post.actions.delete'), t('common.cancel')],
          cancelButtonIndex: 1,
          tintColor: messaging.red,
          cancelButtonTintColor: labels.secondary,
        },
        (index) => {
          // Index 0 is the delete option, so the order of the options above must stay in step with
          // this check and with cancelButtonIndex.
          if (index === 0) remove().catch(alertReason);
        },
      ),
  };
}
