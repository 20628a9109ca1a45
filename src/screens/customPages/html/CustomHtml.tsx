import type { CustomHtmlProps } from '@/data/customPages/records';
import { asText } from '@/utils/asText';

import { HtmlBlock } from './HtmlBlock';

/** HTML that administrators wrote, among the other blocks of a page. */
export function CustomHtml({
  content,
  containerHeight,
}: CustomHtmlProps & { containerHeight: number }) {
  const body = asText(content?.body);
  // Keyed by the body: another one has a height and a way to scroll of its own.
  return (
    <HtmlBlock
      key={body}
      head={asText(content?.head)}
      body={body}
      containerHeight={containerHeight}
    />
  );
}
