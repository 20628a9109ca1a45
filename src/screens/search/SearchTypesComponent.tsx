/*
 * Renders a pill for each entry of advancedSearchTypes and reports presses to the parent. Both the
 * selected type and the counts come in as props and nothing is kept here, so a press changes the
 * look only once the parent passes a new selectedType.
 */
import { Badge } from '@/components/avatars/Badge';
import { Pill } from '@/components/inputs/Pill';
import { useTheme } from '@/components/theme/useTheme';
import {
  type AdvancedSearchCount,
  type AdvancedSearchType,
  advancedSearchTypes,
} from '@/data/search/records';
import { useBrandedApp } from '@/data/session/useBrandedApp';
import { t } from '@/i18n/translate';
import { inWords } from '@/utils/inWords';

import { FiltersWrapper } from './FiltersWrapper';

export type SearchTypesProps = {
  isLoading: boolean;
  /**
   * Undefined stands for counts that are not known, which differs from a list that lacks a type.
   */
  searchTypeCounts?: AdvancedSearchCount[];
  selectedType: AdvancedSearchType;
  onSearchTypeChange: (type: AdvancedSearchType) => void;
};

/**
 * Keyed by the whole union, so a new search type does not compile until it has a label here.
 */
const accessibilityLabels: Record<AdvancedSearchType, string> = {
  posts: 'Filter Posts',
  comments: 'Filter Comments',
  lessons: 'Filter Lessons',
  spaces: 'Filter by Space',
  events: 'Filter Events',
  members: 'Filter Members',
};

/** One tab for each type of result, with how many there are. */
export function SearchTypesComponent({
  isLoading,
  searchTypeCounts: counts,
  selectedType,
  onSearchTypeChange,
}: SearchTypesProps) {
  const { background, separators } = useTheme();
  const { isBrandedApp } = useBrandedApp();

  return (
    <FiltersWrapper>
      {advancedSearchTypes.map((type) => {
        const isSelected = type === selectedType;
        // Falls back to 0 without counts or without an entry: if only posts are listed, with 12,
        // events get 0.
        const count = counts?.find((one) => one.type === type)?.count || 0;
        // The badge needs counts or a running load, otherwise the 0 above would pass for a real
        // result. For the same reason the label gets the number only when counts exist.
        return (
          <Pill
            key={type}
            text={t(`advancedSearch.${type}`)}
            accessibilityLabel={inWords(accessibilityLabels[type], counts && count)}
            testID={type === 'spaces' ? 'filter-by-space' : undefined}
            isActive={isSelected}
            activeColor={background.brand}
            inactiveColor={separators.translucent}
            useBorders={false}
            onPress={() => onSearchTypeChange(type)}
            iconRight={
              counts || isLoading ? (
                <Badge
                  hasToShowZero
                  isLoading={isLoading}
                  quantity={count}
                  badgeStyle={isSelected ? (isBrandedApp ? 'brand' : 'primary') : 'quaternary'}
                />
              ) : undefined
            }
          />
        );
      })}
    </FiltersWrapper>
  );
}
