/*
 * Converts legacy bodies to HTML and wraps the result in one root element for HtmlContent. Post
 * bodies and other Trix content share renderPostMarkup, while comments use the message renderers
 * and set no link colour. An empty conversion result gives null.
 */
import type { Theme } from '@/components/theme/theme';
import type { Comment } from '@/data/comments/records';
import type { Post } from '@/data/posts/records';
import type { TrixBody } from '@/data/richText/records';
import { convertTrixBodyToHtml } from '@/richText/document/legacyBody';

import { HtmlContent } from './HtmlContent';
import type { OpenUrl, ShowActionSheet } from './linkSheet';
import { MessageRendererTable, PostRendererTable } from './rendererTables';
import { spaceMedia } from './spacedRenderers';
import { RichTextTagStyles } from './tagStyles';

/** Bodies of the legacy editor. Each function gives nothing when there is nothing to draw. */

const PostRenderers = spaceMedia(PostRendererTable);
/**
 * Built once at module load, like the table above. Wrapping during a render would make new
 * component types each time, and React would remount the media.
 */
const CommentRenderers = spaceMedia(MessageRendererTable);

interface RenderOptions {
  theme: Theme;
  showActionSheet: ShowActionSheet;
  openUrl?: OpenUrl;
}

export const renderMarkupForPostBody = ({
  post,
  ...options
}: RenderOptions & { post: Pick<Post, 'body'> }) => {
  const html = convertTrixBodyToHtml(post.body);
  return html ? renderPostMarkup(`<div>${html}</div>`, options, 'Post Title') : null;
};

export const renderLegacyTrixContent = ({
  trixContent,
  ...options
}: RenderOptions & { trixContent: TrixBody | null | undefined }) => {
  const html = convertTrixBodyToHtml(trixContent);
  return html ? renderPostMarkup(`<span>${html}</span>`, options) : null;
};

/**
 * The sheet opener and openUrl travel on in the rest of the options, so their names must match the
 * props of HtmlContent. The label stays undefined for Trix content outside a post body.
 */
const renderPostMarkup = (
  html: string,
  { theme, ...links }: RenderOptions,
  accessibilityLabel?: string,
) => (
  <HtmlContent
    html={html}
    renderers={PostRenderers}
    color={theme.labels.secondary}
    tagsStyles={RichTextTagStyles}
    linkColor={theme.background.brand}
    isSelectable
    accessibilityLabel={accessibilityLabel}
    {...links}
  />
);

/**
 * The comment arrives under the name post, as the post body does in renderMarkupForPostBody.
 */
export const renderMarkupForCommentBody = ({
  post: comment,
  theme,
  ...links
}: RenderOptions & { post: Pick<Comment, 'body'> }) => {
  const html = convertTrixBodyToHtml(comment.body);
  return html ? (
    <HtmlContent
      html={`<span>${html}</span>`}
      renderers={CommentRenderers}
      color={theme.labels.secondary}
      tagsStyles={RichTextTagStyles}
      isSelectable
      accessibilityLabel="Post Title"
      {...links}
    />
  ) : null;
};
