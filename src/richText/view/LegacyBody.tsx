import { useTheme } from '@/components/theme/useTheme';
import type { TrixBody } from '@/data/richText/records';
import { convertTrixBodyToHtml } from '@/richText/document/legacyBody';

import { HtmlContent } from './HtmlContent';
import { MessageRendererTable, PostRendererTable } from './rendererTables';
import { spaceMedia } from './spacedRenderers';
import { RichTextTagStyles } from './tagStyles';

/** Bodies of the legacy editor. Each component draws nothing when there is nothing to draw. */

type LegacyBodyProps = { body: TrixBody | null | undefined };

const PostRenderers = spaceMedia(PostRendererTable);
const CommentRenderers = spaceMedia(MessageRendererTable);

export function LegacyPostBody({ body }: LegacyBodyProps) {
  const html = convertTrixBodyToHtml(body);
  return html ? <PostMarkup html={`<div>${html}</div>`} accessibilityLabel="Post Title" /> : null;
}

/** The text of a space's welcome banner. */
export function LegacyBannerBody({ body }: LegacyBodyProps) {
  const html = convertTrixBodyToHtml(body);
  return html ? <PostMarkup html={`<span>${html}</span>`} /> : null;
}

function PostMarkup(content: { html: string; accessibilityLabel?: string }) {
  const { labels, background } = useTheme();
  return (
    <HtmlContent
      {...content}
      renderers={PostRenderers}
      color={labels.secondary}
      tagsStyles={RichTextTagStyles}
      linkColor={background.brand}
      isSelectable
    />
  );
}

export function LegacyCommentBody({ body }: LegacyBodyProps) {
  const { labels } = useTheme();
  const html = convertTrixBodyToHtml(body);
  return html ? (
    <HtmlContent
      html={`<span>${html}</span>`}
      renderers={CommentRenderers}
      color={labels.secondary}
      tagsStyles={RichTextTagStyles}
      isSelectable
      accessibilityLabel="Post Title"
    />
  ) : null;
}
