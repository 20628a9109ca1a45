import { memo } from 'react';

import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useTheme } from '@/components/theme/useTheme';
import type { Comment } from '@/data/comments/records';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { TipTapAttachmentsBar } from '@/richText/view/attachments/TipTapAttachmentsBar';
import { renderMarkupForCommentBody } from '@/richText/view/renderLegacyBody';
import { renderTipTapBody } from '@/richText/view/renderTipTapBody';

/** Given the bodies and not their comment: a like must not lay the text out anew. */
export const CommentBody = memo(function CommentBody({
  tiptap_body,
  body,
}: Pick<Comment, 'tiptap_body' | 'body'>) {
  const theme = useTheme();
  const { showActionSheet } = useCustomActionSheet();
  const { openUrl } = useOpenUrl();
  if (!tiptap_body) {
    return renderMarkupForCommentBody({ post: { body }, theme, showActionSheet, openUrl });
  }
  const { attachments } = tiptap_body;
  return (
    <>
      {renderTipTapBody(tiptap_body, theme, showActionSheet, openUrl, true)}
      {attachments?.length ? <TipTapAttachmentsBar attachments={attachments} /> : null}
    </>
  );
});
