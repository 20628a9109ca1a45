/*
 * A controlled input for the author sheet: the text comes from the parent and each change goes
 * back through onChange, so nothing is kept here. While there is text, a button at the right
 * empties it.
 */
import { Pressable, StyleSheet } from 'react-native';

import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { SearchInput } from '@/components/inputs/SearchInput';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

type AuthorSearchFieldProps = { text: string; onChange: (text: string) => void };

/**
 * The button sends its empty text through the same onChange as typing, so the owner needs no
 * second path for it, and the button disappears once that text comes back as a prop.
 */
export function AuthorSearchField({ text, onChange }: AuthorSearchFieldProps) {
  const { labels, separators } = useTheme();
  return (
    <SearchInput
      accessibilityLabel={t('controls.searchAuthor')}
      backgroundColor={separators.translucent}
      hasBorder={false}
      height={34}
      icon={<SearchIcon size={18} strokeWidth={2} color={labels.tertiary} />}
      placeholder={`${t('search.title')}...`}
      autoCorrect={false}
      containerStyle={styles.row}
      value={text}
      onChangeText={onChange}
      iconRight={
        text ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Clear"
            hitSlop={12}
            onPress={() => onChange('')}
            style={[styles.clear, { backgroundColor: labels.quaternary }]}
          >
            <CloseSmIcon size={14} strokeWidth={2} color="white" />
          </Pressable>
        ) : undefined
      }
    />
  );
}

/**
 * The icon of 14 and a padding of 1 on each side make a button of 16, which the hitSlop of 12
 * widens to as much as 40 for touches.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, marginTop: 8, marginBottom: 8 },
  clear: { borderRadius: 99, padding: 1 },
});
