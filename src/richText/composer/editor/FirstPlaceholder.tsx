/*
 * Shows a single line of text that takes no part in what happens around it: placed absolutely, it
 * leaves the layout of the row alone, and it takes no touches and is hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { TextWrapper } from '@/components/typography/TextWrapper';

/** The placeholder until the editor's page has started, at the same position. */
export const FirstPlaceholder = ({ text }: { text: string }) => (
  <View aria-hidden pointerEvents="none" style={styles.placeholder}>
    <TextWrapper
      fontSize={16}
      lineHeight={20}
      color={useTheme().labels.tertiary}
      textAlign="left"
      numberOfLines={1}
    >
      {text}
    </TextWrapper>
  </View>
);

const styles = StyleSheet.create({
  placeholder: { position: 'absolute', top: 16, left: 16, right: 48 },
});
