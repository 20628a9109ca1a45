import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';

import { useGetChatRoomDetails } from '@/data/chat/messageQueries';
import { isGroupRoom, isOnlyModerator } from '@/data/chat/participants';
import type { ChatRoom } from '@/data/chat/records';
import { useLeaveChatRoom, useMuteChatRoom } from '@/data/chat/roomMutations';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { AppNavigation, ScreenProps } from '@/routes/routes';

import { ChatRoomDetailsTemplate } from './ChatRoomDetailsTemplate';

/** The hooks have told the member already. */
const ignore = () => {};

/** A group room: who is in it, and what the member may change. */
export function ChatRoomDetailsScreen({ navigation, route }: ScreenProps<'ChatRoomDetailsScreen'>) {
  const { uuid: chatRoomUuid } = route.params.chatRoom;
  const communityId = useCommunityId();
  const { data: details } = useGetChatRoomDetails({ chatRoomUuid });
  // The record that was handed over may be older than what others have changed.
  const chatRoom = details ?? route.params.chatRoom;
  const { current_participant: own } = chatRoom;
  const chatParticipantId = own?.id ?? 0;
  const isMuted = details?.current_participant?.muted === true;
  const { muteChatRoom } = useMuteChatRoom({ chatParticipantId, chatRoomUuid });
  const { leaveChatRoom } = useLeaveChatRoom();

  const leave = () =>
    leaveChatRoom({ chatParticipantId, chatRoomUuid }).then(
      () => closeRoom(navigation, chatRoomUuid),
      ignore,
    );
  const [isLeaving, setIsLeaving] = useState(false);
  const tryToLeave = async () => {
    // A second tap would ask twice.
    if (isLeaving) return;
    setIsLeaving(true);
    await isOnlyModerator(communityId, chatRoom).then(
      (isOnly) => (isOnly ? showAlert(t('chatRoom.leaveChatConfirmationModerator')) : leave()),
      ({ message }: Error) => showToast(message),
    );
    setIsLeaving(false);
  };

  return (
    <ChatRoomDetailsTemplate
      chatRoom={chatRoom}
      isAdmin={own?.admin === true}
      isMuted={isMuted}
      shouldShowGroupOptions={isGroupRoom(chatRoom)}
      handleSeeMembers={() => navigation.push('ChatMembers', { chatRoomUuid })}
      onPressEditChatRoom={() => navigation.push('EditChatRoomDetails', { chatRoom })}
      onPressMuteChatRoom={() => void muteChatRoom({ body: { muted: !isMuted } }).catch(ignore)}
      onPressLeaveChatRoom={() => void tryToLeave()}
    />
  );
}

/**
 * The room is closed to the member from then on. They may have gone back to it by hand, or on to
 * something else, which stays.
 */
const closeRoom = (navigation: Pick<AppNavigation, 'dispatch'>, uuid: string) =>
  navigation.dispatch((state) => {
    const isOfRoom = (params: { chatRoom?: Partial<ChatRoom> } | undefined) =>
      params?.chatRoom?.uuid === uuid;
    const routes = state.routes.filter(({ params }) => !isOfRoom(params as object | undefined));
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
