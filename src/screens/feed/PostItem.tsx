import { memo } from 'react';
import Animated, { FadeInLeft } from 'react-native-reanimated';

import type { Post } from '@/data/posts/records';
import { useRowActions } from '@/screens/posts/actions/useRowActions';

import { BasicPost } from './basic/BasicPost';
import type { DisplayView } from './displayView';
import { EventPost } from './event/EventPost';
import { ImagePost } from './ImagePost';

type PostItemProps = {
  post: Post;
  displayView?: DisplayView | null;
  /** Instead of the post's own type. */
  postType?: string;
  /** Draws a pinned post in the feed layout, whatever the list's view. */
  allowPinnedPost?: boolean;
};

/** A post as a row of a list, in the layout that its type and the list's view ask for. */
export const PostItem = memo(function PostItem({
  post,
  displayView,
  postType,
  allowPinnedPost = true,
}: PostItemProps) {
  const { goToPostDetails, onLike } = useRowActions(post);
  const isPinned = allowPinnedPost && post.is_pinned_at_top_of_space;
  const item = {
    post,
    displayView: isPinned ? ('feed' as const) : displayView,
    goToPostDetails,
    onLike,
  };

  switch (postType ?? post.post_type) {
    case 'event':
      return (
        <Animated.View entering={FadeInLeft.duration(200)}>
          <EventPost {...item} accessibilityLabel="Post Card" />
        </Animated.View>
      );
    case 'image':
      return <ImagePost {...item} />;
    default:
      return <BasicPost {...item} />;
  }
});
