/*
 * Shows the single text field that all typed filters share, in a box that slides open and shut. It
 * holds no state: the text, the edited filter and the field's ref belong to the hook behind
 * `filter`, and typing or clearing goes straight back to it. The input stays mounted while closed,
 * so the hook can focus it through the ref as soon as a filter is opened.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { Input } from '@/components/inputs/Input';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

import type { TextFilter } from './useTextFilter';

/**
 * Room for the input and its margins: 64 - 16 - 8 leaves 40 for the input itself.
 */
const HEIGHT = 64;

/** Slides open under the chips for the filter that is being typed. */
export function FilterField({ filter }: { filter: TextFilter }) {
  const { labels } = useTheme();
  // Only `editedKey` tells whether the field is open. `key` keeps its value after closing, so the
  // placeholder does not change while the box slides shut. A closed field must also be kept from
  // screen readers and the tab order, since it is still mounted.
  const isOpen = filter.editedKey !== undefined;
  return (
    <Animated.View
      aria-hidden={!isOpen}
      importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
      style={[styles.box, sliding, { height: isOpen ? HEIGHT : 0, opacity: isOpen ? 1 : 0 }]}
    >
      <View style={styles.inputWrapper}>
        <Input
          inputRef={filter.field}
          accessibilityLabel="Search Member"
          tabIndex={isOpen ? 0 : -1}
          icon={<SearchIcon color={labels.tertiary} size={20} />}
          cursorColor={labels.primary}
          autoCorrect={false}
          placeholder={t('search.placeholder', { inputType: filter.key })}
          value={filter.searchText}
          onChangeText={filter.type}
          iconRight={
            filter.searchText ? (
              <Pressable
                accessibilityLabel="Clear"
                accessibilityRole="button"
                hitSlop={18}
                onPress={() => filter.clear()}
              >
                <CloseSmIcon color={labels.secondary} />
              </Pressable>
            ) : undefined
          }
        />
      </View>
    </Animated.View>
  );
}

const sliding = {
  transitionProperty: ['height' as const, 'opacity' as const],
  transitionDuration: 200,
};

/**
 * Without the clipping, the input would stick out of the box while its height is below 64.
 */
const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  inputWrapper: { marginTop: 16, marginBottom: 8, marginHorizontal: 20 },
});
