import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { ChatRoomMessage } from '@/data/chat/records';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

type ThreadParams = {
  roomName: string;
  isMember: boolean;
  shouldShowMessagingDisabledMessage: boolean;
};

/**
 * A link or notification about a reply leads through its room: the thread opens once the room has
 * its first message, and once for each way here. Gives what keeps it closed for a member who has
 * something to do in the room by then.
 */
export function useOpenedThread(
  message: ChatRoomMessage | undefined,
  params: ThreadParams,
  isDeleted = false,
) {
  const navigation = useNavigation();
  // Each way here brings params of its own, also a second one to the same thread.
  const { params: way } = useRoute();
  const settledWay = useRef<unknown>(undefined);
  const stayInRoom = () => {
    settledWay.current = way;
  };
  const openThread = useEffectEvent(() => {
    if (!(message || isDeleted) || settledWay.current === way) return;
    stayInRoom();
    // Else the answer would go to the whole room.
    if (!message) return showAlert(t('chatThread.deleted'));
    navigation.navigate('ChatThreadScreen', { message, ...params });
  });
  const messageId = message?.id;
  const isOnTop = useIsFocused();
  useEffect(() => {
    if (isOnTop) openThread();
  }, [messageId, isDeleted, way, isOnTop]);
  return stayInRoom;
}
