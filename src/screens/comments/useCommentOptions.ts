import { useNavigation } from '@react-navigation/native';
import { setStringAsync } from 'expo-clipboard';

import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { useToggleBookmark } from '@/data/bookmarks/useToggleBookmark';
import type { Comment } from '@/data/comments/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

import { useReportContent } from '../moderation/useReportContent';
import { getOptionIcon, getOptionsForComment, getOptionText } from './commentOptions';

const ignore = () => {};

type Options = {
  /** The post of the comments, when they are all of one. */
  postId?: number;
  /** Without it nobody can delete or edit their comments here. */
  onDelete?: (comment: Comment) => void;
};

/** Opens the menu of a comment or a reply. */
export function useCommentOptions({ postId, onDelete }: Options = {}) {
  const theme = useTheme();
  const haptics = useHaptics();
  const navigation = useNavigation<AppNavigation>();
  const communityId = useCommunityId();
  const { currentCommunityMember: viewer } = useCommunityMemberContext();
  const { showActionSheet } = useCustomActionSheet();
  const { toggleBookmark } = useToggleBookmark({ bookmarkType: 'comment', postId });
  const reportContent = useReportContent();

  const bookmark = (comment: Comment) => {
    haptics.rigid();
    void toggleBookmark(comment);
  };

  const run = {
    bookmark,
    unbookmark: bookmark,
    editComment: (comment: Comment) =>
      navigation.navigate('EditCommentScreen', { comment, communityId }),
    copyUrl: (comment: Comment) =>
      void setStringAsync(comment.show_url ?? '').then(() => showToast(t('link.copied')), ignore),
    deleteComment: (comment: Comment) => onDelete?.(comment),
    reportComment: ({ id }: Comment) => reportContent({ contentId: id, contentType: 'Comment' }),
    cancelComment: ignore,
  };

  return (comment: Comment) => {
    const options = getOptionsForComment(comment, viewer, Boolean(onDelete));
    showActionSheet(
      {
        options: options.map((option) => t(getOptionText(option))),
        icons: options.map((option) => getOptionIcon(option, theme)),
        cancelButtonIndex: options.length - 1,
        destructiveButtonIndex: options.indexOf('deleteComment'),
      },
      (index) => index !== undefined && run[options[index] ?? 'cancelComment'](comment),
    );
  };
}
