import type { QuickSearchRecord } from '@/data/search/records';
import { boldCapitalRuns, transformSearchTextInBoldHtml } from '@/screens/search/highlights';
import { asText } from '@/utils/asText';

/** The title of a quick search's result, for `renderHtml`. */
export function getSearchTitle(
  { type, attributes }: Pick<QuickSearchRecord, 'type' | 'attributes'>,
  searchText: string,
): string {
  switch (type) {
    case 'space':
      // Once chosen it shows without the search that found it.
      return asText(searchText ? attributes.highlighted_name : attributes.name);
    case 'post':
      return boldCapitalRuns(attributes.highlighted_name);
    case 'community_member':
      return transformSearchTextInBoldHtml(searchText, attributes.name);
    case 'comment':
      return transformSearchTextInBoldHtml(searchText, attributes.title);
    case 'member_tag':
    case 'space_group':
      return transformSearchTextInBoldHtml(searchText, attributes.highlighted_name);
    default:
      return '';
  }
}
