/*
 * Checks the room id of a link, then replaces the link's screen with that room, or leaves for the
 * not-found screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { AppNavigation } from '@/routes/routes';

import { isRoomUuid } from './isRoomUuid';
import { useShowContentNotFound } from './useShowContentNotFound';

type LinkedRoom = { chatRoomUuid: string; messageId: string; isThread?: boolean };

/** Puts the room in the place of the link's screen. Rooms are found in whatever community. */
export function useOpenLinkedRoom({ chatRoomUuid, messageId, isThread = false }: LinkedRoom) {
  const navigation = useNavigation<AppNavigation>();
  const showContentNotFound = useShowContentNotFound();

  const open = useEffectEvent((uuid: string) => {
    // The id comes from outside, and drafts are stored under it.
    if (!isRoomUuid(uuid)) return showContentNotFound();
    // '8' becomes 8; text that isn't a number gives undefined, so the room isn't told to scroll.
    const scrollToMessageId = Number(messageId) || undefined;
    navigation.replace('ChatRoomScreen', {
      chatRoom: { uuid },
      scrollToMessageId,
      parentMessageId: isThread ? scrollToMessageId : undefined,
    });
  });
  // Follows the room alone: a new `messageId` for the same room doesn't open it again.
  useEffect(() => open(chatRoomUuid), [chatRoomUuid]);
}
