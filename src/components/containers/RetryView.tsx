/*
 * Draws a centred message above a retry button and needs nothing but `onRetry`. `ErrorBoundary`
 * uses it when it is given no `Fallback` and passes just that, so message and background then come
 * from the defaults. The theme is picked here, colours the text directly and reaches the button
 * through the provider around it.
 */
import { StyleSheet, Text, useColorScheme, View } from 'react-native';

import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { RepeatIcon } from '@/components/icons/RepeatIcon';
import { darkTheme, lightTheme } from '@/components/theme/theme';
import { ThemeProvider } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

type RetryViewProps = {
  /**
   * The default stands in for undefined only and is translated at each drawing; an empty string is
   * kept.
   */
  message?: string;
  /** False where it stands on a colour of the screen's own. */
  hasBackground?: boolean;
  onRetry: () => void;
};

/** In place of everything else. It also stands outside every provider, so it brings a stock theme. */
export function RetryView({
  message = t('errors.somethingWentWrong'),
  hasBackground = true,
  onRetry,
}: RetryViewProps) {
  // Anything but 'dark', null included, gives the light theme.
  const theme = useColorScheme() === 'dark' ? darkTheme : lightTheme;
  const { background, labels } = theme;
  return (
    <View style={[styles.screen, hasBackground && { backgroundColor: background.primary }]}>
      <Text style={[styles.message, { color: labels.secondary }]}>{message}</Text>
      <ThemeProvider theme={theme}>
        <RoundedButton
          title={t('controls.retry')}
          icon={RepeatIcon}
          iconMarginRight={8}
          size={RoundedButtonSizes.medium}
          variant={RoundedButtonVariants.secondary}
          isFullWidth={false}
          paddingHorizontal={8}
          onPress={onRetry}
        />
      </ThemeProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 24 },
  message: { maxWidth: 340, fontSize: 16, lineHeight: 22, textAlign: 'center' },
});
