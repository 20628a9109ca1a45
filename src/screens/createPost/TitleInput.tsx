import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { getFontFamily } from '@/components/typography/getFontFamily';
import { scale } from '@/components/typography/scale';
import { HighlightedInput } from '@/device/highlightedInput/HighlightedInput';
import { t } from '@/i18n/translate';

type TitleInputProps = { value: string; onChange: (title: string) => void };

/** One line that wraps: the member sees all of a long title. */
export function TitleInput({ value, onChange }: TitleInputProps) {
  const { labels } = useTheme();
  const { fontScale } = useWindowDimensions();
  const textStyle = {
    fontFamily: getFontFamily('700'),
    fontSize: scale(20),
    lineHeight: scale(26),
    color: labels.primary,
  };
  return (
    <View style={styles.box}>
      <HighlightedInput
        accessibilityLabel="Post Name Input"
        placeholder={t('createPost.titlePlaceholder')}
        placeholderTextColor={labels.tertiary}
        selectionColor={labels.primary}
        blurOnSubmit
        pieces={[{ text: value, isHighlighted: false }]}
        highlight={{ color: labels.primary }}
        textStyle={textStyle}
        // More would leave the text no room above the keyboard.
        maxHeight={3 * textStyle.lineHeight * fontScale}
        onChangeText={(typed) => onChange(typed.replaceAll(/\s*\n\s*/g, ' '))}
        onMoveCursor={() => {}}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { paddingVertical: 7, paddingHorizontal: 20 } });
