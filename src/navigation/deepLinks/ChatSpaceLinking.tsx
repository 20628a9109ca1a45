/*
 * Turns a chat link into the chat screen, drawn inside the link's own route. `useLinkedSpace`
 * finds the space by its slug, and its answer is read in a fixed order: skeleton, retry view,
 * nothing, chat.
 */
import { RetryView } from '@/components/containers/RetryView';
import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';
import type { ScreenProps } from '@/routes/routes';

import { EmbeddedScreen } from '../groups/EmbeddedScreen';
import { useLinkedSpace } from './useLinkedSpace';

export function ChatSpaceLinking({ route }: ScreenProps<'ChatSpaceLinking'>) {
  const { space, isLoading, retry, communityId } = useLinkedSpace(route.params, {
    category: 'Chat Space Linking',
    message: 'Chat Space not found',
    delay: 1000,
  });
  if (isLoading) return <SpaceScreenSkeleton />;
  if (retry) return <RetryView onRetry={retry} />;
  // Stays blank for the 1000 ms that the hook waits before it leaves.
  if (!space?.id) return null;
  // A `messageId` of '42' is passed as 42; a missing or non-numeric one gives NaN, hence 0.
  return (
    <EmbeddedScreen
      name="ChatSpaceScreen"
      whileLoading={<SpaceScreenSkeleton />}
      paramsFromProps={{
        communityId: String(communityId),
        spaceId: space.id,
        messageId: Number(route.params.messageId) || 0,
      }}
    />
  );
}
