import { useIsFocused } from '@react-navigation/native';

import { useMarkChatRoomAsRead, useRoomInFront } from '@/data/chat/readMarks';

import { useReadMark } from '../useReadMark';

/** `newestId` is that of the latest message, once it is known. */
export function useRoomReadMark(chatRoomUuid: string, newestId: number | undefined) {
  const isFocused = useIsFocused();
  const { markChatRoomAsRead } = useMarkChatRoomAsRead();
  useRoomInFront(isFocused && newestId !== undefined && chatRoomUuid);
  useReadMark(newestId, () => markChatRoomAsRead({ chatRoomUUID: chatRoomUuid }));
}
