import { navigateTo } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import type { AppRoutes } from '@/routes/routes';

import type { PushNotificationPayload } from './pushPayload';

/** The room needs this time to scroll to the message that the thread hangs on. */
const ROOM_SETTLES_MS = 2500;

/** A room that takes longer to open is no longer what the member is waiting for. */
const PATIENCE_MS = 20_000;

/** The thread of a notification follows its room, unless the member has left the room by then. */
export function openThreadAboveRoom(push: PushNotificationPayload) {
  const { chat_room_uuid, parent_message_id, message_id = parent_message_id } = push;
  if (push.notifiable_type === 'Comment' || !chat_room_uuid) return;
  if (!parent_message_id || !message_id) return;

  const openThread = () => {
    if (!isRoomInFront(chat_room_uuid)) return;
    const message = { parent_message_id, chat_room_uuid, id: message_id };
    navigateTo(navigationRef, {
      screen: 'ChatThreadScreen',
      params: { isMember: true, message, roomName: '' },
    });
  };

  // A change of community comes first and takes as long as the network does.
  const startOnceRoomIsInFront = () => {
    if (!isRoomInFront(chat_room_uuid)) return;
    stopWaiting();
    setTimeout(openThread, ROOM_SETTLES_MS);
  };
  const stopWaiting = navigationRef.addListener('state', startOnceRoomIsInFront);
  setTimeout(stopWaiting, PATIENCE_MS);
  startOnceRoomIsInFront();
}

function isRoomInFront(uuid: string) {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (route?.name !== 'ChatRoomScreen') return false;
  return (route.params as AppRoutes['ChatRoomScreen']).chatRoom?.uuid === uuid;
}
