import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { RichTextBody } from '@/data/richText/records';
import { getBodyAsHTML } from '@/richText/document/getBodyAsHTML';

import { HtmlContent } from './HtmlContent';
import { PostRendererTable } from './rendererTables';
import { classesStyles, RichTextTagStyles } from './tagStyles';

type TipTapBodyProps = {
  body: RichTextBody | null | undefined;
  /** Leaves out the space above and below. */
  noMargin?: boolean;
  /** Shows lines without text, as a member has left them. */
  hasBlankLines?: boolean;
};

/** The body of a post, a comment, a lesson, a quiz, a banner or a lock screen. */
export function TipTapBody({ body, noMargin = false, hasBlankLines = false }: TipTapBodyProps) {
  const theme = useTheme();
  if (!body?.body) return <Display textAlign="left" />;
  const html = getBodyAsHTML({ tipTapContent: body, hasBlankLines, theme });
  return (
    <HtmlContent
      html={`<div style="${noMargin ? '' : 'margin: 8px 0'}">${html}</div>`}
      renderers={PostRendererTable}
      color={theme.labels.secondary}
      tagsStyles={RichTextTagStyles}
      classesStyles={classesStyles}
      isSelectable
      accessibilityLabel="Post Title"
    />
  );
}
