import { memo } from 'react';

import type { Comment } from '@/data/comments/records';
import { TipTapAttachmentsBar } from '@/richText/view/attachments/TipTapAttachmentsBar';
import { LegacyCommentBody } from '@/richText/view/LegacyBody';
import { TipTapBody } from '@/richText/view/TipTapBody';

/** Given the bodies and not their comment: a like must not lay the text out anew. */
export const CommentBody = memo(function CommentBody({
  tiptap_body,
  body,
}: Pick<Comment, 'tiptap_body' | 'body'>) {
  if (!tiptap_body) return <LegacyCommentBody body={body} />;
  const { attachments } = tiptap_body;
  return (
    <>
      <TipTapBody body={tiptap_body} noMargin hasBlankLines />
      {attachments?.length ? <TipTapAttachmentsBar attachments={attachments} /> : null}
    </>
  );
});
