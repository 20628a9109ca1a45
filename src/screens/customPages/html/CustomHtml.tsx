import type { CustomHtmlProps } from '@/data/customPages/records';
import { asText } from '@/utils/asText';

import { HtmlBlock } from './HtmlBlock';

/** HTML that administrators wrote, among the other blocks of a page. */
export function CustomHtml({
  content,
  containerHeight,
}: CustomHtmlProps & { containerHeight: number }) {
  const body = asText(content?.body);
  // Another body is another page: its height and its way to scroll are found out anew.
  return (
    <HtmlBlock
      key={body}
      head={asText(content?.head)}
      body={body}
      containerHeight={containerHeight}
    />
  );
}
