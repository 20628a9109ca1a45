import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { CheckboxMark } from '@/components/inputs/Checkbox';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import type { QuickSearchRecord } from '@/data/search/records';
import { getResultLabel } from '@/screens/search/getResultLabel';
import { MarkedText } from '@/screens/search/MarkedText';
import { useOpenResult } from '@/screens/search/useOpenResult';
import { inWords } from '@/utils/inWords';

import { getSearchTitle } from './getSearchTitle';
import { getSearchTypeText } from './getSearchTypeText';
import { SearchCardIcon } from './SearchCardIcon';
import { SearchCardSubtitle } from './SearchCardSubtitle';
import { toResult } from './toResult';

type SearchCardProps = {
  searchRecord: QuickSearchRecord;
  searchText: string;
  /** Shows whether it is selected. */
  isSelectable?: boolean;
  isSelected?: boolean;
  /** Called by a tap, which otherwise opens the result. */
  onSelect?: (record: QuickSearchRecord) => void;
};

/** A result of the quick search. */
export function SearchCard({
  searchRecord,
  searchText,
  isSelectable = false,
  isSelected = false,
  onSelect,
}: SearchCardProps) {
  const { border, labels } = useTheme();
  const openResult = useOpenResult();
  const select = () => onSelect?.(searchRecord);
  const typeText = getSearchTypeText(searchRecord);
  return (
    <Pressable
      accessibilityLabel={inWords(
        isSelectable && (isSelected ? 'Deselect Result' : 'Select Result'),
        getResultLabel(searchRecord),
      )}
      {...(isSelectable && { accessibilityRole: 'checkbox', 'aria-checked': isSelected })}
      onPress={onSelect ? select : () => void openResult(toResult(searchRecord))}
      style={[styles.row, { borderBottomColor: border.primary }]}
    >
      <View style={styles.icon}>
        <SearchCardIcon record={searchRecord} />
      </View>
      <View style={styles.texts}>
        <MarkedText html={getSearchTitle(searchRecord, searchText)} />
        <SearchCardSubtitle record={searchRecord} searchText={searchText} />
      </View>
      {typeText !== '' && (
        <View style={[styles.type, { borderColor: border.primary }]}>
          <Display type="caption" color={labels.tertiary} numberOfLines={4}>
            {typeText}
          </Display>
        </View>
      )}
      {isSelectable && <CheckboxMark checked={isSelected} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
  },
  icon: { width: scale(32), height: scale(32), alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  type: { borderWidth: 1, borderRadius: 4, paddingVertical: 4, paddingHorizontal: 8 },
});
