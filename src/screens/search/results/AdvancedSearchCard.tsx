/*
 * Shows a search result as a pressable row with an icon, a title and a detail, followed by a
 * separator. The title is built as HTML from the record and the search text and drawn by
 * MarkedText, while icon and detail depend on the record alone. A press hands the whole record to
 * the function from useOpenResult.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { ItemSeparatorComponent } from '@/components/stacks/ItemSeparatorComponent';
import { scale } from '@/components/typography/scale';
import type { AdvancedSearchRecord } from '@/data/search/records';

import { getResultLabel } from '../getResultLabel';
import { MarkedText } from '../MarkedText';
import { useOpenResult } from '../useOpenResult';
import { getAdvancedSearchTitle } from './getAdvancedSearchTitle';
import { ResultDetail } from './ResultDetail';
import { ResultIcon } from './ResultIcon';

type AdvancedSearchCardProps = { searchRecord: AdvancedSearchRecord; searchText: string };

export function AdvancedSearchCard({ searchRecord, searchText }: AdvancedSearchCardProps) {
  const openResult = useOpenResult();
  const { id, type } = searchRecord;
  // Without a type nothing is drawn, not even the separator. The check has to stay below the hook,
  // because React needs the same hooks on each render.
  if (!type) return null;
  return (
    <>
      <Pressable
        testID={`search-card-${id}`}
        accessibilityLabel={getResultLabel(searchRecord)}
        onPress={() => void openResult(searchRecord)}
        style={styles.row}
      >
        <View style={styles.icon}>
          <ResultIcon record={searchRecord} />
        </View>
        <View style={styles.texts}>
          <MarkedText html={getAdvancedSearchTitle(searchRecord, searchText)} fontSize={17} />
          <ResultDetail record={searchRecord} />
        </View>
      </Pressable>
      <ItemSeparatorComponent />
    </>
  );
}

/**
 * The row aligns to the top, so the icon stays beside the first lines of a long text, while
 * alignSelf centres a short one against the icon's box.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 20,
  },
  icon: { height: scale(32), justifyContent: 'center' },
  texts: { flex: 1, alignSelf: 'center', alignItems: 'flex-start', gap: 4 },
});
