import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { RoundedButton } from '@/components/buttons/RoundedButton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { t } from '@/i18n/translate';

export function PostNotFound() {
  const { background, labels } = useTheme();
  const navigation = useNavigation();
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <Title type="secondary" color={labels.primary}>
        {t('post.postNotFound')}
      </Title>
      <Display>{t('post.postNotFoundDescription')}</Display>
      {navigation.canGoBack() && (
        <RoundedButton
          title={t('post.postNotFoundButton')}
          isFullWidth={false}
          onPress={navigation.goBack}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 20 },
});
