/*
 * Draws rich text bodies and plain message texts, with an empty Display where there is nothing to
 * show. Bodies become HTML through getBodyAsHTML and go to HtmlContent, except for messages that
 * readPlainMessage can reduce to a text, which go to PlainMessage. Plain texts are made into one
 * paragraph of HTML and share renderMessage with the message bodies.
 */
import type { Theme } from '@/components/theme/theme';
import { Display } from '@/components/typography/Display';
import type { RichTextBody } from '@/data/richText/records';
import { mapTextToAnchorTags } from '@/richText/document/autolink';
import { getBodyAsHTML } from '@/richText/document/getBodyAsHTML';
import { escapeText } from '@/richText/document/html';
import { replaceLineBreaksWithHTMLTags } from '@/richText/document/legacyText';

import { HtmlContent } from './HtmlContent';
import type { OpenUrl, ShowActionSheet } from './linkSheet';
import { PlainMessage, readPlainMessage } from './PlainMessage';
import { MessageRendererTable, PostRendererTable } from './rendererTables';
import { classesStyles, RichTextTagStyles } from './tagStyles';

/**
 * One element serves all calls, since it depends on neither theme nor body.
 */
const emptyText = <Display textAlign="left" />;

/** Bodies of posts, comments, lessons, quizzes, banners and lock screens. */
export const renderTipTapBody = (
  body: RichTextBody | null | undefined,
  theme: Theme,
  showActionSheet: ShowActionSheet,
  openUrl?: OpenUrl,
  /** Leaves out the space above and below. */
  noMargin = false,
) => {
  if (!body?.body) return emptyText;
  const html = getBodyAsHTML({ tipTapContent: body, theme });
  return (
    <HtmlContent
      html={`<div style="${noMargin ? '' : 'margin: 8px 0'}">${html}</div>`}
      renderers={PostRendererTable}
      color={theme.labels.secondary}
      tagsStyles={RichTextTagStyles}
      classesStyles={classesStyles}
      isSelectable
      accessibilityLabel="Post Title"
      showActionSheet={showActionSheet}
      openUrl={openUrl}
    />
  );
};

/**
 * The caller picks the colour: secondary labels for rich bodies, primary labels for plain texts.
 */
const renderMessage = (
  html: string,
  color: string,
  showActionSheet: ShowActionSheet,
  openUrl?: OpenUrl,
) => (
  <HtmlContent
    html={`<div>${html}</div>`}
    renderers={MessageRendererTable}
    color={color}
    tagsStyles={RichTextTagStyles}
    classesStyles={classesStyles}
    showActionSheet={showActionSheet}
    openUrl={openUrl}
  />
);

export const renderTipTapBodyForMessages = (
  body: RichTextBody | null | undefined,
  theme: Theme,
  showActionSheet: ShowActionSheet,
  openUrl?: OpenUrl,
) => {
  if (!body?.body) return emptyText;
  const html = getBodyAsHTML({ tipTapContent: body, isMessaging: true, theme });
  // An empty or missing result sends the message on to the HTML renderer. PlainMessage is given
  // neither the sheet opener nor openUrl.
  const text = readPlainMessage(html);
  if (text) return <PlainMessage text={text} color={theme.labels.secondary} />;
  return renderMessage(html, theme.labels.secondary, showActionSheet, openUrl);
};

/** A message that is plain text. */
export const renderDefaultMessageBody = (
  text: string | null | undefined,
  theme: Theme,
  showActionSheet: ShowActionSheet,
  openUrl?: OpenUrl,
) => {
  if (!text) return emptyText;
  // The order matters. Escaping comes first, so that a tag typed by a member shows as characters;
  // done later, it would also escape the anchors and line breaks that the other two steps add.
  const html = `<p>${replaceLineBreaksWithHTMLTags(mapTextToAnchorTags(escapeText(text)))}</p>`;
  return renderMessage(html, theme.labels.primary, showActionSheet, openUrl);
};
