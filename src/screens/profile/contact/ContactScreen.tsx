import { useCreateSupportTicket } from '@/data/members/support';
import { useUploadAttachments } from '@/data/uploads/useUploadAttachments';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';

import { type ContactForm, ContactTemplate } from './ContactTemplate';

/** Writes to the platform's support. */
export function ContactScreen({ navigation }: ScreenProps<'ContactScreen'>) {
  const uploads = useUploadAttachments('attached');
  const { createSupportTicket, isLoading } = useCreateSupportTicket();

  const send = (form: ContactForm) =>
    void createSupportTicket({ ...form, attachmentSignedIds: uploads.sgidsToUpload }).then(
      () => {
        showToast(t('contact.success'));
        if (navigation.isFocused()) navigation.goBack();
      },
      () => {}, // The mutation has said so.
    );

  return <ContactTemplate uploads={uploads} isSending={isLoading} onSubmit={send} />;
}
