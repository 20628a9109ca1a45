import { useCreateSupportTicket } from '@/data/members/support';
import { useUploadAttachments } from '@/data/uploads/useUploadAttachments';
import { SUPPORT_PLACE } from '@/data/writing/places';
import { useDraftedForm } from '@/data/writing/useDraftedForm';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';

import { ContactTemplate, EMPTY_FORM } from './ContactTemplate';

/** Writes to the platform's support. */
export function ContactScreen({ navigation }: ScreenProps<'ContactScreen'>) {
  const { isRead, form, change, send, isSending } = useDraftedForm(
    SUPPORT_PLACE,
    t('writtenFor.support'),
    EMPTY_FORM,
  );
  const uploads = useUploadAttachments('attached', SUPPORT_PLACE);
  const { createSupportTicket } = useCreateSupportTicket();

  if (!isRead) return null;
  return (
    <ContactTemplate
      form={form}
      onChange={change}
      uploads={uploads}
      isSending={isSending}
      onSubmit={() =>
        send(async () => {
          await createSupportTicket({ ...form, attachmentSignedIds: uploads.sgidsToUpload });
          showToast(t('contact.success'));
          whenInFront(navigation, () => navigation.goBack());
        })
      }
    />
  );
}
