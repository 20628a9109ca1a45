/*
 * Fills the screen with a centred title and description on the theme's primary background. Both
 * texts come from the caller, while the label of the button is fixed here.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { t } from '@/i18n/translate';

type NotFoundViewProps = { title: string; description: string };

/** In place of a record that the platform doesn't have. */
export function NotFoundView({ title, description }: NotFoundViewProps) {
  const { background, labels } = useTheme();
  // Asked while drawing: a screen that was opened first, for example from a deep link, may have
  // nothing behind it, and then the button is left out instead of leading nowhere.
  const navigation = useNavigation();
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <Title type="secondary" color={labels.primary}>
        {title}
      </Title>
      <Display style={styles.text}>{description}</Display>
      {navigation.canGoBack() && (
        <RoundedButton
          title={t('post.postNotFoundButton')}
          size={RoundedButtonSizes.large}
          isFullWidth={false}
          onPress={navigation.goBack}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 20 },
  text: { textAlign: 'center' },
});
