import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { HeartIcon } from '@/components/icons/HeartIcon';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import type { Post } from '@/data/posts/records';

import { BarButton } from './BarButton';

/** Between the count and the next button, which else stand close. */
const COUNT_SPACE = 8;

/** The heart beats once when it is filled. */
export function LikeButton({ post, onLike }: { post: Post; onLike: () => void }) {
  const { labels, messaging } = useTheme();
  const haptics = useHaptics();
  const count = post.user_likes_count ?? 0;
  const isLiked = Boolean(post.is_liked);
  const color = isLiked ? messaging.red : labels.tertiary;

  // The post's id, since a list draws its next post with the same component.
  const [beatsFor, setBeatsFor] = useState<number>();

  const press = () => {
    setBeatsFor(isLiked ? undefined : post.id);
    onLike();
    haptics.rigid();
  };
  const heart = <HeartIcon size={20} color={color} fillColor={isLiked ? color : 'transparent'} />;

  return (
    <BarButton
      accessibilityLabel={isLiked ? 'Unlike' : 'Like'}
      testID={`like-button-${post.id}`}
      count={count}
      color={color}
      isBold={isLiked}
      style={count > 0 && styles.withCount}
      onPress={press}
    >
      {beatsFor === post.id ? <Animated.View style={beat}>{heart}</Animated.View> : heart}
    </BarButton>
  );
}

const beat = {
  animationName: { '45%': { transform: [{ scale: 1.2 }] } },
  animationDuration: 300,
} as const;

const styles = StyleSheet.create({ withCount: { marginRight: COUNT_SPACE } });
