import type { ReactElement } from 'react';

import { asList } from '@/api/query/asList';
import { BookmarkIcon } from '@/components/icons/BookmarkIcon';
import { DeleteIcon } from '@/components/icons/DeleteIcon';
import { EditIcon } from '@/components/icons/EditIcon';
import { PostIcon } from '@/components/icons/PostIcon';
import { ReportIcon } from '@/components/icons/ReportIcon';
import type { Theme } from '@/components/theme/theme';
import type { Comment } from '@/data/comments/records';
import type { CommunityMember } from '@/data/session/records';
import type { TextKey } from '@/i18n/translate';

type CommentOption =
  | 'bookmark'
  | 'unbookmark'
  | 'editComment'
  | 'copyUrl'
  | 'deleteComment'
  | 'reportComment'
  | 'cancelComment';

export const getOptionText = (option: CommentOption): TextKey => `post.actions.${option}`;

/** What the viewer can do with a comment or a reply, as listed. */
export function getOptionsForComment(
  { author, bookmark_id }: Comment,
  viewer: CommunityMember | null,
  canDeleteOwn: boolean,
): CommentOption[] {
  const canDelete = canDeleteOwn && Boolean(viewer) && author?.community_member_id === viewer?.id;
  const canEdit = canDelete && viewer?.features?.tiptap_webview_editor_enabled;
  const canReport = !canDelete && !asList(author?.roles).includes('admin');
  return [
    bookmark_id ? 'unbookmark' : 'bookmark',
    ...(canEdit ? (['editComment'] as const) : []),
    'copyUrl',
    ...(canDelete ? (['deleteComment'] as const) : []),
    ...(canReport ? (['reportComment'] as const) : []),
    'cancelComment',
  ];
}

export function getOptionIcon(option: CommentOption, { labels, messaging }: Theme) {
  const icons: Partial<Record<CommentOption, ReactElement>> = {
    bookmark: <BookmarkIcon color={labels.secondary} />,
    unbookmark: <BookmarkIcon color={labels.secondary} />,
    editComment: <EditIcon size={20} color={labels.secondary} />,
    copyUrl: <PostIcon color={labels.secondary} />,
    deleteComment: <DeleteIcon size={20} color={messaging.red} />,
    reportComment: <ReportIcon color={labels.secondary} />,
  };
  return icons[option];
}
