import { StyleSheet, View } from 'react-native';

import { DeleteIcon } from '@/components/icons/DeleteIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

import { type BookmarksTab, getDeletedText } from '../tabTexts';

/** Stands where the bookmarked record is gone. */
export function DeletedBookmark({ tab }: { tab: BookmarksTab }) {
  const { background, labels } = useTheme();
  return (
    <View style={[styles.bar, { backgroundColor: background.secondary }]}>
      <DeleteIcon size={18} stroke={labels.secondary} />
      <Display color={labels.secondary}>{getDeletedText(tab)}</Display>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 48,
    marginVertical: 8,
    marginHorizontal: 20,
    borderRadius: 8,
  },
});
