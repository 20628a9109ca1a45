/*
 * Draws a basic post as a row, with the author's picture at the left and title, meta line and
 * actions in a column beside it. The row itself and the comment action both lead to
 * goToPostDetails, while a like goes to onLike. Title and meta line are prepared by
 * useBasicPostData; the picture and the actions read the post directly.
 */
import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { Pressable } from '@/components/buttons/Pressable';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';
import { PostActions } from '@/screens/shared/posts/PostActions';
import { useBasicPostData } from '@/screens/shared/posts/useBasicPostData';

import type { BasicPostProps } from './BasicPost';

/**
 * The flag hide_meta_info removes the author's picture only; the meta line is drawn whatever it
 * says. An empty title draws no Headline at all, so the gap between the texts leaves no blank
 * space above the meta line.
 */
export function ListBasicPost({ post, onLike, goToPostDetails }: BasicPostProps) {
  const { labels } = useTheme();
  const { title, metaInfo } = useBasicPostData({ post });
  // May be missing, hence the optional access to name and picture below.
  const { author } = post;
  return (
    <Pressable style={styles.item} onPress={goToPostDetails}>
      {!post.hide_meta_info && (
        <PhotoProfile name={author?.name} source={{ uri: author?.avatar_url ?? '' }} size="md" />
      )}
      <View style={styles.column}>
        <View style={styles.texts}>
          {title !== '' && (
            <Headline
              type="semibold"
              color={labels.primary}
              textAlign="left"
              numberOfLines={3}
              selectable={false}
            >
              {title}
            </Headline>
          )}
          <Display type="footnote" textAlign="left" numberOfLines={2}>
            {metaInfo}
          </Display>
        </View>
        <PostActions
          post={post}
          onLike={onLike}
          onComment={goToPostDetails}
          shouldShowLikedBy={false}
        />
      </View>
    </Pressable>
  );
}

/**
 * The column's flex gives it the width left beside the picture, so a long title wraps there
 * instead of running past the row's edge.
 */
const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    width: '100%',
    paddingHorizontal: 20,
    paddingVertical: 16,
    gap: 12,
  },
  column: { flex: 1, gap: 10 },
  texts: { gap: 4 },
});
