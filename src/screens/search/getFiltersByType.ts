/*
 * Lists the filter buttons that go with a type of result, as plain data. It opens nothing itself:
 * the caller has to map picker to the open function of the matching provider. The switch has no
 * default, so the type checker reports a search type that is added without a case.
 */
import type { AdvancedSearchType } from '@/data/search/records';
import { t } from '@/i18n/translate';

type OfferedFilter = {
  /** Only those of posts are translated. */
  text: string;
  accessibilityLabel: string;
  /**
   * Names one of the filter sheets; the order sheet is not among them, as it does not narrow
   * results.
   */
  picker: 'space' | 'topics' | 'author' | 'eventStatus' | 'memberTag';
};

/** The pickers that narrow the results of a type, from left to right. */
export function getFiltersByType(type: AdvancedSearchType): OfferedFilter[] {
  switch (type) {
    case 'posts':
      return [
        {
          text: t('advancedSearch.space'),
          accessibilityLabel: 'Filter Posts by Space',
          picker: 'space',
        },
        {
          text: t('advancedSearch.topic'),
          accessibilityLabel: 'Filter Posts by Topics',
          picker: 'topics',
        },
        {
          text: t('advancedSearch.author'),
          accessibilityLabel: 'Filter Members by Author',
          picker: 'author',
        },
      ];
    case 'comments':
      return [
        { text: 'Space', accessibilityLabel: 'Filter Comments by Space', picker: 'space' },
        { text: 'Author', accessibilityLabel: 'Filter Comments by Author', picker: 'author' },
      ];
    // Events alone offer the status, since no other type is upcoming or past.
    case 'events':
      return [
        { text: 'Space', accessibilityLabel: 'Filter Members by Space', picker: 'space' },
        { text: 'Status', accessibilityLabel: 'Filter Events by Status', picker: 'eventStatus' },
      ];
    case 'lessons':
      return [{ text: 'Space', accessibilityLabel: 'Filter lesson', picker: 'space' }];
    case 'members':
      return [{ text: 'Tag', accessibilityLabel: 'Filter Members', picker: 'memberTag' }];
    // An empty list and not undefined, so callers can map over it without a check.
    case 'spaces':
      return [];
  }
}
