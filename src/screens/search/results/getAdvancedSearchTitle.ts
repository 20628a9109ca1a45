import type { AdvancedSearchRecord } from '@/data/search/records';
import { asText } from '@/utils/asText';

import {
  boldCapitalRuns,
  replaceMarksWithStrongTags,
  transformSearchTextInBoldHtml,
} from '../highlights';

/** For `renderHtml`. A lesson has none: its name stands below, with the matches. */
export function getAdvancedSearchTitle(record: AdvancedSearchRecord, searchText: string): string {
  switch (record.type) {
    case 'space':
      return boldCapitalRuns(record.name);
    case 'post':
    case 'event':
      return replaceMarksWithStrongTags(record.highlighted_name);
    case 'community_member':
      return transformSearchTextInBoldHtml(searchText, record.name);
    case 'comment':
      return asText(record.author?.name);
    default:
      return '';
  }
}
