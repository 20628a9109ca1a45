import { useEffect, useEffectEvent } from 'react';

import type { ScreenProps } from '@/routes/routes';
import { MessagesSkeleton } from '@/screens/chat/messageList/MessagesSkeleton';

import { useLinkedCommunity } from './linkScreens';

/**
 * Gives way to the room of a message, in the link's community. The room opens the thread as well when
 * the link names one.
 */
export function MessageLinking({
  navigation,
  route: { params },
}: ScreenProps<'MessageLinking' | 'ThreadMessageLinking'>) {
  const { communityId } = useLinkedCommunity(params.communitySlug);

  const open = useEffectEvent((uuid: string) => {
    const isThread = 'threadId' in params;
    const scrollToMessageId = Number(isThread ? params.threadId : params.messageId) || undefined;
    navigation.replace('ChatRoomScreen', {
      communityId,
      chatRoom: { uuid },
      scrollToMessageId,
      parentMessageId: isThread ? scrollToMessageId : undefined,
    });
  });
  useEffect(() => open(params.chatRoomUuid), [params.chatRoomUuid]);

  return <MessagesSkeleton />;
}
