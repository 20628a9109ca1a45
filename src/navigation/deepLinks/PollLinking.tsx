/*
 * Draws the details of a poll's post inside the link's route, in the community that the params
 * name by id rather than by slug.
 */
import { RetryView } from '@/components/containers/RetryView';
import { EmbeddedScreen } from '@/navigation/groups/EmbeddedScreen';
import { PollsSkeleton } from '@/richText/view/polls/PollsSkeleton';
import type { ScreenProps } from '@/routes/routes';

import { useNamedPost } from './useLinkedPost';

/** The post that holds the poll of a notification; the current community stays as it is. */
export function PollLinking({ route }: ScreenProps<'PollLinking'>) {
  // An absent slug leaves the query disabled, as `useNamedPost` asks only when both are given.
  const { postSlug = '', spaceSlug = '' } = route.params;
  // '12' becomes 12 and an absent id 0, which the screen below doesn't get as the text '0'.
  const communityId = Number(route.params.communityId ?? 0);
  const { post, isLoading, retry } = useNamedPost({ communityId, spaceSlug, postSlug });

  if (isLoading) return <PollsSkeleton />;
  if (retry) return <RetryView onRetry={retry} />;
  if (!post) return null;
  return (
    <EmbeddedScreen
      name="PostDetailsScreen"
      whileLoading={<PollsSkeleton />}
      paramsFromProps={{
        communityId: String(communityId || ''),
        postId: post.id ?? 0,
        spaceId: post.space?.id ?? 0,
      }}
    />
  );
}
