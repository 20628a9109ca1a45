import { ScrollView, StyleSheet, View } from 'react-native';

import { RoundedButton, RoundedButtonVariants } from '@/components/buttons/RoundedButton';
import { column } from '@/components/containers/column';
import { Container } from '@/components/containers/Container';
import { Input } from '@/components/inputs/Input';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { ChatRoomDetailsForm } from '@/data/chat/roomTexts';
import { t } from '@/i18n/translate';

type EditChatRoomDetailsTemplateProps = {
  form: ChatRoomDetailsForm;
  onChange: (changes: Partial<ChatRoomDetailsForm>) => void;
  /** Nothing can be changed while the texts are on their way. */
  isSaving: boolean;
  /** Only with a name. */
  onSave: () => void;
};

export function EditChatRoomDetailsTemplate({
  form: { name, description },
  onChange: change,
  isSaving,
  onSave,
}: EditChatRoomDetailsTemplateProps) {
  return (
    <Container justifyContent="flex-start" noPadding>
      <ScrollView
        style={styles.form}
        contentContainerStyle={[column, styles.fields]}
        keyboardShouldPersistTaps="handled"
      >
        <FieldLabel text={t('editChatRoomDetails.name')} />
        <Input
          accessibilityLabel="Edit Chat Room Name"
          testID="edit-chat-room-name"
          value={name}
          onChangeText={(typed) => change({ name: typed })}
          editable={!isSaving}
        />
        <FieldLabel text={t('editChatRoomDetails.description')} />
        <Input
          accessibilityLabel="Edit Chat Room Description"
          testID="edit-chat-room-description"
          multiline
          numberOfLines={4}
          value={description}
          onChangeText={(typed) => change({ description: typed })}
          editable={!isSaving}
        />
        <View style={styles.save}>
          <RoundedButton
            variant={RoundedButtonVariants.secondary}
            title={t('editChatRoomDetails.save')}
            accessibilityLabel="Save"
            testID="edit-chat-room-save"
            isLoading={isSaving}
            isDisabled={!name}
            onPress={onSave}
          />
        </View>
      </ScrollView>
    </Container>
  );
}

function FieldLabel({ text }: { text: string }) {
  const { labels } = useTheme();
  return (
    <Display color={labels.primary} textAlign="left">
      {text}
    </Display>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%' },
  fields: { gap: 8, padding: 20 },
  save: { alignItems: 'center', marginTop: 16 },
});
