import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { RoundedButton, RoundedButtonVariants } from '@/components/buttons/RoundedButton';
import { Input } from '@/components/inputs/Input';
import { Title } from '@/components/typography/Title';
import { t } from '@/i18n/translate';

import { lowerCaseHost } from './lowerCaseHost';

type LinkFormProps = {
  titleRef: RefObject<TextInput | null>;
  onSave: (title: string, address: string) => void;
  onCancel: () => void;
};

/** Goes with its sheet, and so begins empty each time. */
export function LinkForm({ titleRef, onSave, onCancel }: LinkFormProps) {
  const [title, setTitle] = useState('');
  const [address, setAddress] = useState('');
  const addressRef = useRef<TextInput>(null);

  // A copied address often has blanks around it.
  const target = address.trim();
  const isComplete = Boolean(title.trim() && target);
  const handleConfirmPress = () => {
    if (isComplete) onSave(title, lowerCaseHost(target));
  };
  return (
    <View style={styles.form}>
      <Title type="tertiary" textAlign="left">
        {t('link.insertLink')}
      </Title>
      <Input
        inputRef={titleRef}
        placeholder={t('link.title')}
        value={title}
        onChangeText={setTitle}
        onSubmitEditing={() => addressRef.current?.focus()}
        returnKeyType="next"
        submitBehavior="submit"
      />
      <Input
        inputRef={addressRef}
        placeholder={t('link.link')}
        value={address}
        onChangeText={setAddress}
        onSubmitEditing={handleConfirmPress}
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="url"
        returnKeyType="done"
      />
      <View style={styles.buttons}>
        <RoundedButton
          title={t('modal.cancel')}
          variant={RoundedButtonVariants.secondary}
          onPress={onCancel}
        />
        <RoundedButton
          title={t('modal.save')}
          isDisabled={!isComplete}
          onPress={handleConfirmPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, padding: 20 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
});
