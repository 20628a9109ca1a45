/*
 * Chooses one of three layouts for a post by the display view, and hands the post and its
 * callbacks on unchanged.
 */
import type { Post } from '@/data/posts/records';

import type { DisplayView } from '../displayView';
import { CardBasicPost } from './CardBasicPost';
import { FeedBasicPost } from './FeedBasicPost';
import { ListBasicPost } from './ListBasicPost';

export type BasicPostProps = { post: Post; onLike: () => void; goToPostDetails: () => void };

export function BasicPost({
  displayView,
  ...post
}: BasicPostProps & { displayView?: DisplayView | null }) {
  switch (displayView) {
    case 'list':
      return <ListBasicPost {...post} />;
    case 'cards':
      return <CardBasicPost {...post} />;
    // A missing or null view, 'home-feed', 'thumbnail' and 'calendar' all land here.
    default:
      return <FeedBasicPost {...post} displayView={displayView} />;
  }
}
