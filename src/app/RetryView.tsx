/*
 * Draws a full-screen failure message with a button that calls `onRetry`. It holds no state of its
 * own, so it stays until the caller stops drawing it.
 */
import { Pressable, StyleSheet, Text, useColorScheme, View } from 'react-native';

import { RepeatIcon } from '@/components/icons/RepeatIcon';
import { darkTheme, lightTheme } from '@/components/theme/theme';
import { t } from '@/i18n/translate';

/** Stands outside every provider, so it takes its colours from the stock themes. */
export function RetryView({ onRetry }: { onRetry: () => void }) {
  // A scheme of null gets the light theme here, while `App` takes dark in that case.
  const { background, labels } = useColorScheme() === 'dark' ? darkTheme : lightTheme;
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <Text style={[styles.message, { color: labels.secondary }]}>
        {t('errors.somethingWentWrong')}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Retry"
        onPress={onRetry}
        style={[styles.button, { backgroundColor: background.tertiary }]}
      >
        <RepeatIcon color={labels.primary} />
      </Pressable>
    </View>
  );
}

/**
 * The button's radius of 28 is half its side of 56, which makes it a circle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 24 },
  message: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  button: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
