import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { WhyDisabled } from '@/components/buttons/WhyDisabled';
import { column } from '@/components/containers/column';
import { Container } from '@/components/containers/Container';
import { Checkbox } from '@/components/inputs/Checkbox';
import { Input } from '@/components/inputs/Input';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import type { SupportRequest } from '@/data/members/support';
import { getUploadNotice } from '@/data/uploads/getUploadNotice';
import type { UploadAttachments } from '@/data/uploads/records';
import { t } from '@/i18n/translate';
import { AttachmentPreviews } from '@/richText/composer/attachments/AttachmentPreviews';

import { getAreaOptions, getTypeOptions } from './options';
import { Select } from './Select';

type ContactForm = Omit<SupportRequest, 'attachmentSignedIds'>;

export const EMPTY_FORM: ContactForm = { type: '', area: '', text: '', isImportant: false };

type ContactTemplateProps = {
  form: ContactForm;
  onChange: (changes: Partial<ContactForm>) => void;
  uploads: UploadAttachments;
  /** Nothing can be changed while the request is on its way. */
  isSending: boolean;
  onSubmit: () => void;
};

export function ContactTemplate({
  form,
  onChange: change,
  uploads,
  isSending,
  onSubmit,
}: ContactTemplateProps) {
  const { labels } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isComplete = Boolean(form.type && form.area && form.text);
  const toggleImportant = () => change({ isImportant: !form.isImportant });

  return (
    <Container noPadding keyboardVerticalOffset={120} justifyContent="flex-start">
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={[
          column,
          styles.form,
          { paddingBottom: bottom + 24, pointerEvents: isSending ? 'none' : 'auto' },
        ]}
      >
        <Select
          label={t('contact.typeTitle')}
          data={getTypeOptions()}
          chosen={form.type}
          onChangeValue={(type) => change({ type })}
        />
        <Select
          label={t('contact.areaTitle')}
          data={getAreaOptions()}
          chosen={form.area}
          onChangeValue={(area) => change({ area })}
        />
        <Input
          label={t('contact.textTitle')}
          value={form.text}
          onChangeText={(text) => change({ text })}
          editable={!isSending}
          multiline
          numberOfLines={4}
          textAlignVertical="top"
          style={styles.text}
        />
        <RoundedButton
          title={t('contact.addAttachment')}
          variant={RoundedButtonVariants.secondary}
          onPress={() => void uploads.attachImage()}
        />
        <AttachmentPreviews uploads={uploads} />
        <View style={styles.important}>
          <Checkbox
            checked={form.isImportant}
            accessibilityLabel={t('contact.isImportant')}
            onCheckmarkPress={toggleImportant}
          />
          <View style={styles.importantText}>
            <Display color={labels.primary} textAlign="left" numberOfLines={2}>
              {t('contact.isImportant')}
            </Display>
          </View>
        </View>
        <WhyDisabled
          reason={uploads.isUploading && getUploadNotice(uploads.attachments)}
          style={styles.send}
        >
          <RoundedButton
            title={t('contact.send')}
            size={RoundedButtonSizes.large}
            isDisabled={!isComplete || uploads.isUploading}
            isLoading={isSending}
            style={styles.wide}
            onPress={onSubmit}
          />
        </WhyDisabled>
      </ScrollView>
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%' },
  wide: { width: '100%' },
  send: { width: '100%', alignItems: 'center' },
  form: { alignItems: 'center', gap: 20, padding: 20 },
  text: { minHeight: scale(4 * 24) },
  important: { flexDirection: 'row', alignItems: 'center', gap: 12, width: '100%' },
  importantText: { flex: 1 },
});
