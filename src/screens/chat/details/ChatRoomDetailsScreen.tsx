import { CommonActions, useNavigation } from '@react-navigation/native';

import { useGetChatRoomDetails } from '@/data/chat/messageQueries';
import { isGroupRoom } from '@/data/chat/participants';
import type { ChatRoom } from '@/data/chat/records';
import { useMuteChatRoom } from '@/data/chat/roomMutations';
import type { AppNavigation, ScreenProps } from '@/routes/routes';

import { useAskToLeave } from '../roomActions/useAskToLeave';
import { ChatRoomDetailsTemplate } from './ChatRoomDetailsTemplate';

/** A group room: who is in it, and what the member may change. */
export function ChatRoomDetailsScreen({ route }: ScreenProps<'ChatRoomDetailsScreen'>) {
  const navigation = useNavigation<AppNavigation>();
  const { uuid: chatRoomUuid } = route.params.chatRoom;
  const { data: details } = useGetChatRoomDetails({ chatRoomUuid });
  // The record that was handed over may be older than what others have changed.
  const chatRoom = details ?? route.params.chatRoom;
  const { current_participant: own } = chatRoom;
  const chatParticipantId = own?.id ?? 0;
  const isMuted = details?.current_participant?.muted === true;
  const { muteChatRoom } = useMuteChatRoom({ chatParticipantId, chatRoomUuid });
  const leave = useAskToLeave(chatRoom, () => closeRoom(navigation, chatRoomUuid));

  return (
    <ChatRoomDetailsTemplate
      chatRoom={chatRoom}
      isAdmin={own?.admin === true}
      isMuted={isMuted}
      shouldShowGroupOptions={isGroupRoom(chatRoom)}
      handleSeeMembers={() => navigation.push('ChatMembers', { chatRoomUuid })}
      onPressEditChatRoom={() => navigation.push('EditChatRoomDetails', { chatRoom })}
      onPressMuteChatRoom={() => {
        // The hook tells the member what went wrong.
        muteChatRoom({ body: { muted: !isMuted } }).catch(() => {});
      }}
      onPressLeaveChatRoom={() => void leave()}
    />
  );
}

/**
 * Removes all screens of the room, which the member can no longer open, from the stack. Other
 * screens that they have opened meanwhile stay.
 */
const closeRoom = (navigation: Pick<AppNavigation, 'dispatch'>, uuid: string) =>
  navigation.dispatch((state) => {
    const isOfRoom = (params: { chatRoom?: Partial<ChatRoom> } | undefined) =>
      params?.chatRoom?.uuid === uuid;
    const routes = state.routes.filter(({ params }) => !isOfRoom(params as object | undefined));
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
