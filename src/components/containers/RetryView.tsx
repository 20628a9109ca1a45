import { Pressable, StyleSheet, Text, useColorScheme, View } from 'react-native';

import { RepeatIcon } from '@/components/icons/RepeatIcon';
import { darkTheme, lightTheme } from '@/components/theme/theme';
import { ThemeProvider } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

type RetryViewProps = { message?: string; onRetry: () => void };

/** In place of everything else. It also stands outside every provider, so it brings a stock theme. */
export function RetryView({ message = t('errors.somethingWentWrong'), onRetry }: RetryViewProps) {
  const theme = useColorScheme() === 'dark' ? darkTheme : lightTheme;
  const { background, labels } = theme;
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <Text style={[styles.message, { color: labels.secondary }]}>{message}</Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('controls.retry')}
        onPress={onRetry}
        style={[styles.button, { backgroundColor: background.tertiary }]}
      >
        <ThemeProvider theme={theme}>
          <RepeatIcon />
        </ThemeProvider>
      </Pressable>
    </View>
  );
}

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
