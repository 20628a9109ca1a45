import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { RichTextBody } from '@/data/richText/records';
import { mapTextToAnchorTags } from '@/richText/document/autolink';
import { getBodyAsHTML } from '@/richText/document/getBodyAsHTML';
import { escapeText } from '@/richText/document/html';
import { replaceLineBreaksWithHTMLTags } from '@/richText/document/legacyText';

import { HtmlContent } from './HtmlContent';
import { PlainMessage, readPlainMessage } from './PlainMessage';
import { MessageRendererTable } from './rendererTables';
import { classesStyles, RichTextTagStyles } from './tagStyles';

type MessageBodyProps = {
  body: RichTextBody | null | undefined;
  /** Of a message without a body. */
  text?: string | null;
};

/** What a chat message says. */
export function MessageBody({ body, text }: MessageBodyProps) {
  const theme = useTheme();
  const { labels } = theme;
  if (body?.body) {
    const html = getBodyAsHTML({ tipTapContent: body, isMessaging: true, theme });
    const line = readPlainMessage(html);
    return line ? (
      <PlainMessage text={line} color={labels.secondary} />
    ) : (
      <MessageHtml html={html} color={labels.secondary} />
    );
  }
  if (body || !text) return <Display textAlign="left" />;
  const html = replaceLineBreaksWithHTMLTags(mapTextToAnchorTags(escapeText(text)));
  return <MessageHtml html={`<p>${html}</p>`} color={labels.primary} />;
}

const MessageHtml = ({ html, color }: { html: string; color: string }) => (
  <HtmlContent
    html={`<div>${html}</div>`}
    renderers={MessageRendererTable}
    color={color}
    tagsStyles={RichTextTagStyles}
    classesStyles={classesStyles}
  />
);
