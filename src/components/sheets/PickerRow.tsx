import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '../buttons/Pressable';
import { CheckIcon } from '../icons/CheckIcon';
import { type EmojiSource, SpaceEmoji } from '../images/SpaceEmoji';
import { useTheme } from '../theme/useTheme';
import { Display } from '../typography/Display';

type PickerRowProps = {
  name: string;
  /** What has an emoji shows it in front of its name. */
  emojiOf?: EmojiSource;
  /** By default the name. */
  accessibilityLabel?: string;
  isSelected: boolean;
  onPress: () => void;
  /** Takes the place of the name. */
  children?: ReactNode;
};

/** One of the options of a `PickerSheet`. */
export function PickerRow({
  name,
  emojiOf,
  accessibilityLabel = name,
  isSelected,
  onPress,
  children,
}: PickerRowProps) {
  const { labels } = useTheme();
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ selected: isSelected }}
      aria-pressed={isSelected}
      onPress={onPress}
      style={styles.row}
    >
      {emojiOf && <SpaceEmoji source={emojiOf} />}
      <View style={styles.name}>
        {children ?? (
          <Display textAlign="left" color={labels.primary}>
            {name}
          </Display>
        )}
      </View>
      {isSelected && <CheckIcon color={labels.primary} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
  name: { flex: 1 },
});
