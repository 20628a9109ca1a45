import { useTheme } from '@/components/theme/useTheme';
import type { Post } from '@/data/posts/records';
import type { TrixAttachment } from '@/data/richText/records';
import { mapAttachmentToHtml } from '@/richText/document/attachmentHtml';
import {
  matchHtmlElementsArrayToTrixAttachments,
  splitHtmlFromTrixAttachments,
} from '@/richText/document/legacyBody';

import { HtmlContent } from './HtmlContent';
import { PostRendererTable } from './rendererTables';
import { RichTextTagStyles } from './tagStyles';

type PostBodies = Pick<Post, 'body' | 'tiptap_body'>;

const findInLegacyBody = (post: PostBodies) =>
  matchHtmlElementsArrayToTrixAttachments(
    post.body?.attachments_array,
    splitHtmlFromTrixAttachments(post),
  ).find(
    (entry): entry is TrixAttachment =>
      typeof entry === 'object' && Boolean(entry?.type) && entry.type !== 'mention',
  );

/** The one picture or player that a feed card shows; nothing when the post has none. */
export function FirstAttachment({ post }: { post: PostBodies }) {
  const { labels } = useTheme();
  const { tiptap_body } = post;
  const first = tiptap_body
    ? (tiptap_body.inline_attachments?.[0] as TrixAttachment | undefined)
    : findInLegacyBody(post);
  const html = first && mapAttachmentToHtml(first);
  if (!html) return null;
  return (
    <HtmlContent
      html={tiptap_body ? `<span>${html}</span>` : html}
      tagsStyles={tiptap_body ? RichTextTagStyles : undefined}
      isSelectable={!tiptap_body}
      renderers={PostRendererTable}
      color={labels.primary}
    />
  );
}
