import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { TextWrapper } from '@/components/typography/TextWrapper';

/** Stands where the page will draw it: a phone takes a moment to start one. */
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
