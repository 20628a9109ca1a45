/*
 * Finds a link's post by its slugs and draws its details inside the link's route. The checks run
 * from loading to retry to missing, so a request that failed offers another try instead of a blank
 * screen.
 */
import { RetryView } from '@/components/containers/RetryView';
import type { ScreenProps } from '@/routes/routes';
import { PostDetailsSkeleton } from '@/screens/posts/PostDetailsSkeleton';

import { EmbeddedScreen } from '../groups/EmbeddedScreen';
import { useLinkedPost } from './useLinkedPost';

export function PostLinking({ route }: ScreenProps<'PostLinking'>) {
  const { post, isLoading, retry, communityId } = useLinkedPost(route.params, 'post');
  if (isLoading) return <PostDetailsSkeleton />;
  if (retry) return <RetryView onRetry={retry} />;
  if (!post?.id) return null;
  // A post that comes without its space is passed on with `spaceId` 0.
  return (
    <EmbeddedScreen
      name="PostDetailsScreen"
      whileLoading={<PostDetailsSkeleton />}
      paramsFromProps={{ communityId, postId: post.id, spaceId: post.space?.id ?? 0 }}
    />
  );
}
