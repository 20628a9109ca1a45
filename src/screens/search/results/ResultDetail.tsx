import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { AdvancedSearchRecord } from '@/data/search/records';
import { asText } from '@/utils/asText';

import { getBodyText, replaceMarksWithStrongTags } from '../highlights';
import { MarkedText } from '../MarkedText';

/** Under the title: where the text was found, or who the member is. */
export function ResultDetail({ record }: { record: AdvancedSearchRecord }) {
  const { labels } = useTheme();
  if (record.type === 'community_member') {
    const headline = asText(record.headline);
    return headline ? (
      <Display type="subhead" color={labels.tertiary} textAlign="left" numberOfLines={1}>
        {headline}
      </Display>
    ) : null;
  }
  const excerpt = replaceMarksWithStrongTags(getExcerpt(record));
  return excerpt ? (
    <MarkedText
      html={excerpt}
      fontSize={12}
      color={labels.tertiary}
      numberOfLines={record.type === 'comment' ? 4 : 2}
    />
  ) : null;
}

function getExcerpt(record: AdvancedSearchRecord) {
  switch (record.type) {
    case 'post':
      return asText(record.highlighted_body) || getBodyText(record.body);
    case 'event':
      return getBodyText(record.body);
    case 'lesson':
      return record.highlighted_name;
    case 'comment':
      return record.highlighted_body;
    default:
      return '';
  }
}
