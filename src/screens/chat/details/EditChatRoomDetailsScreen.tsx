import { useGetChatRoomDetails } from '@/data/chat/messageQueries';
import { useEditChatRoomDetails } from '@/data/chat/roomMutations';
import { getRoomTexts } from '@/data/chat/roomTexts';
import { useDraftedForm } from '@/data/writing/useDraftedForm';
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
  const { editChatRoomDetails, findSaved, mutationKey } = useEditChatRoomDetails({ chatRoomUuid });
  const { isRead, form, changes, hasClashes, change, send, isSending } = useDraftedForm(
    `details-of-${chatRoomUuid}`,
    getRoomTexts(chatRoom),
    { find: findSaved, record: data && getRoomTexts(data) },
  );
  useAfterSending(mutationKey, () => {
    const renamed = { chat_room_name: form.name, chat_room_description: form.description };
    navigation.popTo('ChatRoomScreen', { chatRoom: { ...chatRoom, ...renamed } });
  });

  if (!isRead) return null;
  return (
    <EditChatRoomDetailsTemplate
      form={form}
      onChange={change}
      isSaving={isSending}
      onSave={() =>
        // The member is told of a failure, and has the form back.
        send(async () => {
          await editChatRoomDetails({ body: changes, hasClashes });
          showToast(t('editChatRoomDetails.success'));
        })
      }
    />
  );
}
