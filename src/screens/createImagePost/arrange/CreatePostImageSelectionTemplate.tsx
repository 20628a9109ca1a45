import { StyleSheet, View } from 'react-native';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { t } from '@/i18n/translate';

import { PostImageHeader } from '../PostImageHeader';

type CreatePostImageSelectionTemplateProps = { pickImage: () => void; onCancel: () => void };

export function CreatePostImageSelectionTemplate({
  pickImage,
  onCancel,
}: CreatePostImageSelectionTemplateProps) {
  const { background, labels } = useTheme();
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <PostImageHeader
        onCancel={onCancel}
        nextButtonText={t('createPost.next')}
        nextButtonDisabled
      />
      <View style={styles.content}>
        <Title type="primary" color={labels.primary}>
          {t('createPost.addUpTo10Images')}
        </Title>
        <Display>{t('createPost.addUpTo10ImagesDescription')}</Display>
        <View style={styles.button}>
          <RoundedButton
            size={RoundedButtonSizes.large}
            isFullWidth={false}
            title={t('createPost.addImages')}
            onPress={pickImage}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1, justifyContent: 'center', gap: 8, padding: 20 },
  button: { marginTop: 16 },
});
