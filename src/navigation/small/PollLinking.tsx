/*
 * Finds a post by the slugs in the route and shows it in an embedded `PostDetailsScreen`. While
 * the query loads there is a skeleton, and a failure is reported before the member is told.
 */
import { addBreadcrumb, captureException } from '@/app/crashReporting';
import { PollsSkeleton } from '@/components/renderers/polls/PollsSkeleton';
import { useGetPostBySlugUrl } from '@/screens/posts/useGetPostBySlugUrl';

import { useShowContentNotFound } from '../deepLinks/useShowContentNotFound';
import { EmbeddedScreen } from '../groups/EmbeddedScreen';
import type { ScreenProps } from '../routes';

/** The post that holds the poll of a notification; the current community stays as it is. */
export function PollLinking({ route }: ScreenProps<'PollLinking'>) {
  const { postSlug = '', spaceSlug = '' } = route.params;
  // A missing id becomes 0 and a text that is no number becomes NaN. Both are falsy and keep the
  // query from running, as an empty slug does.
  const communityId = Number(route.params.communityId ?? 0);
  const showContentNotFound = useShowContentNotFound();

  const { post, isLoading } = useGetPostBySlugUrl({
    communityId,
    postSlug,
    spaceSlug,
    enabled: Boolean(communityId && postSlug && spaceSlug),
    onError(error) {
      // Left before the exception is captured, so that the report carries the slugs that led to
      // it.
      addBreadcrumb({
        category: 'Post Linking',
        message: 'Post not found',
        level: 'error',
        data: { communityId, postSlug, spaceSlug },
      });
      captureException(error);
      showContentNotFound();
    },
  });

  if (isLoading) return <PollsSkeleton />;
  // After a failure the screen stays empty, as `onError` has already shown the message.
  if (!post) return null;
  return (
    <EmbeddedScreen
      name="PostDetailsScreen"
      paramsFromProps={{
        communityId: String(communityId || ''),
        postId: post.id ?? 0,
        spaceId: post.space?.id ?? 0,
        hasToChangeCommunity: false,
      }}
    />
  );
}
