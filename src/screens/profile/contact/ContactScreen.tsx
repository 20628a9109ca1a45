import { usePersistentState } from '@/api/usePersistentState';
import { useCreateSupportTicket } from '@/data/members/support';
import { useUploadAttachments } from '@/data/uploads/useUploadAttachments';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';

import { ContactTemplate, EMPTY_FORM } from './ContactTemplate';

const DRAFT_KEY = 'support-request';

/** Writes to the platform's support. */
export function ContactScreen({ navigation }: ScreenProps<'ContactScreen'>) {
  // Who is called away finds it again.
  const [form, setForm] = usePersistentState(DRAFT_KEY, EMPTY_FORM);
  const uploads = useUploadAttachments('attached', DRAFT_KEY);
  const { createSupportTicket, isLoading } = useCreateSupportTicket();

  const send = () =>
    void createSupportTicket({ ...form, attachmentSignedIds: uploads.sgidsToUpload }).then(
      () => {
        setForm(EMPTY_FORM);
        uploads.reset();
        showToast(t('contact.success'));
        if (navigation.isFocused()) navigation.goBack();
      },
      () => {}, // The mutation has said so.
    );

  return (
    <ContactTemplate
      form={form}
      onChange={setForm}
      uploads={uploads}
      isSending={isLoading}
      onSubmit={send}
    />
  );
}
