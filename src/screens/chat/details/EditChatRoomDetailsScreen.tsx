import { useGetChatRoomDetails } from '@/data/chat/messageQueries';
import { useEditChatRoomDetails } from '@/data/chat/roomMutations';
import { useDraftedForm } from '@/data/drafts/useDraftedForm';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { useAfterSending } from '@/routes/useAfterSending';

import { EditChatRoomDetailsTemplate } from './EditChatRoomDetailsTemplate';

/** Stays open, with what was typed, until the server has taken the new texts. */
export function EditChatRoomDetailsScreen({
  navigation,
  route,
}: ScreenProps<'EditChatRoomDetails'>) {
  const { uuid: chatRoomUuid } = route.params.chatRoom;
  const { data } = useGetChatRoomDetails({ chatRoomUuid });
  // The record that was handed over may hold early texts that the platform has refused since.
  const chatRoom = data ?? route.params.chatRoom;
  const { form, change, send, isSending } = useDraftedForm(`details-of-${chatRoomUuid}`, {
    name: chatRoom.chat_room_name ?? '',
    description: chatRoom.chat_room_description ?? '',
  });
  const { editChatRoomDetails, mutationKey } = useEditChatRoomDetails({ chatRoomUuid });
  useAfterSending(mutationKey, () => {
    const renamed = { chat_room_name: form.name, chat_room_description: form.description };
    navigation.popTo('ChatRoomScreen', { chatRoom: { ...chatRoom, ...renamed } });
  });

  return (
    <EditChatRoomDetailsTemplate
      form={form}
      onChange={change}
      isSaving={isSending}
      onSave={() =>
        // The member is told of a failure, and has the form back.
        send(async () => {
          await editChatRoomDetails({ body: form });
          showToast(t('editChatRoomDetails.success'));
        })
      }
    />
  );
}
