import { ScrollView, StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

import { RoundedButton, RoundedButtonSizes, RoundedButtonVariants } from '../buttons/RoundedButton';
import { Display } from '../typography/Display';
import { Title } from '../typography/Title';
import { DefaultModal } from './DefaultModal';
import { SettlingView } from './SettlingView';

type ConfirmModalProps = {
  isOpen: boolean;
  title?: string;
  content?: string;
  confirmButtonText?: string;
  cancelButtonText?: string;
  confirmButtonVariant?: RoundedButtonVariants;
  isLoading?: boolean;
  onPressConfirm?: () => void;
  /** Also the answer when the system asks to go back. */
  onPressCancel?: () => void;
};

export function ConfirmModal({
  isOpen,
  title,
  content,
  confirmButtonText,
  cancelButtonText,
  confirmButtonVariant = RoundedButtonVariants.danger,
  isLoading,
  onPressConfirm,
  onPressCancel,
}: ConfirmModalProps) {
  // The compiler would keep the first texts, also after a change of language.
  'use no memo';
  const { background } = useTheme();
  const question = title ?? t('modal.confirm');
  return (
    <DefaultModal isOpen={isOpen} title={question} onClose={onPressCancel}>
      <SettlingView question={question}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={{ backgroundColor: background.secondary }}
          contentContainerStyle={styles.panel}
        >
          <Title>{question}</Title>
          <View style={styles.question}>
            <Display>{content}</Display>
          </View>
          <View style={styles.buttons}>
            <RoundedButton
              title={confirmButtonText ?? t('modal.confirm')}
              size={RoundedButtonSizes.large}
              variant={confirmButtonVariant}
              isLoading={isLoading}
              onPress={onPressConfirm}
            />
            <RoundedButton
              title={cancelButtonText ?? t('modal.cancel')}
              size={RoundedButtonSizes.large}
              variant={RoundedButtonVariants.secondary}
              isLoading={isLoading}
              onPress={onPressCancel}
            />
          </View>
        </ScrollView>
      </SettlingView>
    </DefaultModal>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
  },
  question: { marginTop: 8, marginBottom: 18 },
  buttons: { width: '100%', maxWidth: 480, gap: 8 },
});
