import { useState } from 'react';

import { useGetChatRoomDetails } from '@/data/chat/messageQueries';
import { useEditChatRoomDetails } from '@/data/chat/roomMutations';
import { type ChatRoomDetailsForm, getRoomTexts } from '@/data/chat/roomTexts';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';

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
  const { editChatRoomDetails, isLoading } = useEditChatRoomDetails({ chatRoomUuid });
  const [changes, setChanges] = useState<Partial<ChatRoomDetailsForm>>({});
  const form = { ...getRoomTexts(chatRoom), ...changes };

  const leave = () => {
    showToast(t('editChatRoomDetails.success'));
    const renamed = { chat_room_name: form.name, chat_room_description: form.description };
    whenInFront(navigation, () =>
      navigation.popTo('ChatRoomScreen', { chatRoom: { ...chatRoom, ...renamed } }),
    );
  };
  return (
    <EditChatRoomDetailsTemplate
      form={form}
      onChange={(changed) => setChanges((former) => ({ ...former, ...changed }))}
      isSaving={isLoading}
      // The request tells of its failure.
      onSave={() => void editChatRoomDetails(changes).then(leave, () => {})}
    />
  );
}
