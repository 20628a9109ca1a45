/*
 * Draws the three-dot menu of a post from four flags. Sharing and reporting are handled here,
 * while editing and deleting go to the caller's callbacks.
 */
import { ThreeDotsIcon } from '@/components/icons/ThreeDotsIcon';
import { DropdownMenu, DropdownMenuItem } from '@/components/menus/DropdownMenu';
import type { Post } from '@/data/posts/records';
import { shareText } from '@/device/share/share';
import { t } from '@/i18n/translate';
import { useReportContent } from '@/screens/moderation/useReportContent';

type PostActionsMenuProps = {
  post: Post;
  /**
   * Share and report appear unless switched off; edit and delete appear only when switched on, so
   * leaving out a permission can't offer them.
   */
  shouldShowShare?: boolean;
  shouldShowReport?: boolean;
  shouldShowEdit?: boolean;
  shouldShowDelete?: boolean;
  /**
   * Required even when the flags hide both items, so a caller that turns a flag on already has its
   * handler.
   */
  onPressEdit: () => void;
  onPressDelete: () => void;
};

export function PostActionsMenu({
  post,
  shouldShowShare = true,
  shouldShowReport = true,
  shouldShowEdit = false,
  shouldShowDelete = false,
  onPressEdit,
  onPressDelete,
}: PostActionsMenuProps) {
  const reportContent = useReportContent();
  const report = () => reportContent({ contentId: post.id, contentType: 'Post' });
  // The menu drops the returned promise, so a failure has to be caught here; it ends as a warning
  // in the console.
  const share = () => shareText(post.url ?? '').catch((error) => console.warn(error));
  return (
    <DropdownMenu
      accessibilityLabel="post-action-three-dots"
      trigger={<ThreeDotsIcon size={24} accessibilityLabel="" />}
    >
      {shouldShowShare && (
        <DropdownMenuItem title={t('post.actions.share')} onSelect={() => void share()} />
      )}
      {shouldShowReport && <DropdownMenuItem title={t('post.actions.report')} onSelect={report} />}
      {shouldShowEdit && <DropdownMenuItem title={t('post.actions.edit')} onSelect={onPressEdit} />}
      {shouldShowDelete && (
        <DropdownMenuItem title={t('post.actions.delete')} isDestructive onSelect={onPressDelete} />
      )}
    </DropdownMenu>
  );
}
