import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
} from 'react-native-reanimated';

import { Button, ButtonSizes } from '@/components/buttons/Button';
import { HeartIcon } from '@/components/icons/HeartIcon';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { Post } from '@/data/posts/records';

import { barButton } from './barButton';

/** Between the count and the next button, which else stand close. */
const COUNT_SPACE = 8;

const followSpace = { damping: 15, stiffness: 100 };
const beat = { damping: 4, stiffness: 300 };

/** The heart beats once when it is filled. */
export function LikeButton({ post, onLike }: { post: Post; onLike: () => void }) {
  const { labels, messaging } = useTheme();
  const haptics = useHaptics();
  const count = post.user_likes_count ?? 0;
  const isLiked = Boolean(post.is_liked);
  const color = isLiked ? messaging.red : labels.tertiary;

  const space = useSharedValue(count > 0 ? COUNT_SPACE : 0);
  const size = useSharedValue(1);
  const animated = useAnimatedStyle(() => ({
    marginRight: space.get(),
    transform: [{ scale: size.get() }],
  }));

  const press = () => {
    space.set(withSpring(isLiked ? 0 : COUNT_SPACE, followSpace));
    size.set(
      isLiked
        ? withSpring(1, beat)
        : withSequence(withSpring(1.2, beat), withDelay(150, withSpring(1, beat))),
    );
    onLike();
    haptics.rigid();
  };

  return (
    <Animated.View style={animated}>
      <Button
        {...barButton}
        size={ButtonSizes.xsmall}
        accessibilityLabel={isLiked ? 'Unlike' : 'Like'}
        testID={`like-button-${post.id}`}
        onPress={press}
      >
        <View style={styles.content}>
          <HeartIcon size={20} color={color} fillColor={isLiked ? color : 'transparent'} />
          {count > 0 && (
            <Display
              type={isLiked ? 'footnote-medium' : 'footnote'}
              color={color}
              selectable={false}
            >
              {count}
            </Display>
          )}
        </View>
      </Button>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
