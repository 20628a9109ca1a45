import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Label, LabelTypes } from '@/components/typography/Label';

/** The most used ones first. */
const EMOJIS = [
  { key: 'thumbsup', glyph: '\u{1F44D}', label: 'Thumbs Up' },
  { key: 'heart', glyph: '\u{2764}', label: 'Heart' },
  { key: 'tada', glyph: '\u{1F389}', label: 'Ta Da' },
  { key: 'joy', glyph: '\u{1F602}', label: 'Joy' },
  { key: 'open_mouth', glyph: '\u{1F62E}', label: 'Open Mouth' },
  { key: 'cry', glyph: '\u{1F622}', label: 'Cry' },
  { key: 'pray', glyph: '\u{1F64F}', label: 'Pray' },
];

export function EmojiReactionSheetBar({ onPressEmoji }: { onPressEmoji: (key: string) => void }) {
  const { background } = useTheme();
  return (
    <View style={styles.bar}>
      {EMOJIS.map(({ key, glyph, label }) => (
        <TouchableOpacity
          key={key}
          accessibilityLabel={label}
          accessibilityRole="button"
          onPress={() => onPressEmoji(key)}
          style={[styles.button, { backgroundColor: background.tertiary }]}
        >
          <Label type={LabelTypes.LgMedium} selectable={false} style={styles.glyph}>
            {glyph}
          </Label>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  // A browser would draw the plain heart as a black sign.
  glyph: { fontFamily: 'Noto Color Emoji' },
  button: {
    width: 42,
    height: 42,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 21,
  },
});
