import { type ChatRoomDetailsForm, useEditChatRoomDetails } from '@/data/chat/roomMutations';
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
  const { chatRoom } = route.params;
  const { editChatRoomDetails, isLoading, unsaved } = useEditChatRoomDetails({
    chatRoomUuid: chatRoom.uuid,
  });

  const save = ({ name, description }: ChatRoomDetailsForm) =>
    editChatRoomDetails({ body: { description, name } }).then(
      () => {
        const renamed = { chat_room_name: name, chat_room_description: description };
        whenInFront(navigation, () =>
          navigation.popTo('ChatRoomScreen', { chatRoom: { ...chatRoom, ...renamed } }),
        );
        showToast(t('editChatRoomDetails.success'));
      },
      // The hook has told the member already.
      () => {},
    );

  return (
    <EditChatRoomDetailsTemplate
      texts={
        unsaved ?? {
          name: chatRoom.chat_room_name ?? '',
          description: chatRoom.chat_room_description ?? '',
        }
      }
      isLoading={isLoading}
      handleEditChatRoomDetails={(form) => void save(form)}
    />
  );
}
