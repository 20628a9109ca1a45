import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useMarkChatRoomAsRead, useRoomInFront } from '@/data/chat/readMarks';

import { useReadMark } from '../useReadMark';

type Options = {
  /** Of the latest message that has loaded. */
  newestId: number | undefined;
  /** Newer ones wait below it. */
  hasPreviousPageMessages: boolean;
  /** The message that the list opens at, in place of the newest. */
  scrollToMessageId: number | undefined;
};

/**
 * Marks a room read while its newest message is in sight: who was led to an older one hasn't seen what
 * stands below. Gives what the list tells of that.
 */
export function useRoomReadMark(
  chatRoomUuid: string,
  { newestId, hasPreviousPageMessages, scrollToMessageId }: Options,
) {
  const isFocused = useIsFocused();
  const [isAtNewest, setIsAtNewest] = useState(!scrollToMessageId);
  const { markChatRoomAsRead } = useMarkChatRoomAsRead();
  const seenId = isAtNewest && !hasPreviousPageMessages ? newestId : undefined;
  useRoomInFront(isFocused && seenId !== undefined && chatRoomUuid);
  useReadMark(seenId, () => markChatRoomAsRead({ chatRoomUUID: chatRoomUuid }));
  return setIsAtNewest;
}
