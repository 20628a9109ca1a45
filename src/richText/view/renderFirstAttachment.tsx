/*
 * Picks one attachment out of a post's body, turns it into HTML with mapAttachmentToHtml and draws
 * it with the post renderers. One function serves legacy bodies, the other TipTap bodies. Both
 * give null when there is no attachment or no HTML for it.
 */
import type { Theme } from '@/components/theme/theme';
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

/** The one picture or player that a feed card shows; nothing when the post has none. */

interface PreviewOptions {
  post: Pick<Post, 'body' | 'tiptap_body'>;
  theme: Theme;
}

export const renderTrixFirstStaticAttachment = ({ post, theme }: PreviewOptions) => {
  // An entry can be something other than an object, so that is tested before its type is read.
  // Entries without a type and mentions are passed over: a mention followed by an image gives the
  // image.
  const first = matchHtmlElementsArrayToTrixAttachments(
    post.body?.attachments_array,
    splitHtmlFromTrixAttachments(post),
  ).find(
    (entry): entry is TrixAttachment =>
      typeof entry === 'object' && Boolean(entry?.type) && entry.type !== 'mention',
  );
  const html = first && mapAttachmentToHtml(first);
  return html ? (
    <HtmlContent
      html={html}
      renderers={PostRendererTable}
      color={theme.labels.primary}
      isSelectable
    />
  ) : null;
};

const ignoreLinks = () => {};

export const renderFirstTipTapStaticAttachment = ({ post, theme }: PreviewOptions) => {
  // Only index 0 is tried; when it maps to no HTML, no later attachment takes its place.
  const first = post.tiptap_body?.inline_attachments?.[0];
  const html = first && mapAttachmentToHtml(first as TrixAttachment);
  return html ? (
    <HtmlContent
      html={`<span>${html}</span>`}
      renderers={PostRendererTable}
      color={theme.labels.primary}
      tagsStyles={RichTextTagStyles}
      showActionSheet={ignoreLinks}
    />
  ) : null;
};
