import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';
import type { ScreenProps } from '@/routes/routes';

import { useOpenLinkedRoom } from './useOpenLinkedRoom';

/** The room opens the thread of the message that it scrolls to. */
export function ThreadMessageLinking({ route }: ScreenProps<'ThreadMessageLinking'>) {
  const { chatRoomUuid, threadId } = route.params;
  useOpenLinkedRoom({ chatRoomUuid, messageId: threadId, isThread: true });
  return <SpaceScreenSkeleton />;
}
