/*
 * Draws a post as a compact row, with the avatar at the left and a column of title, meta line and
 * actions beside it. Title and meta line come ready from useBasicPostData, and the row itself
 * decides what to leave out. The row and its comment button share one callback.
 */
import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';
import { PostActions } from '@/screens/posts/actions/PostActions';
import { useBasicPostData } from '@/screens/posts/useBasicPostData';

import { PostCard } from '../PostCard';
import type { BasicPostProps } from './BasicPost';

export function ListBasicPost({ post, onLike, goToPostDetails }: BasicPostProps) {
  const { labels } = useTheme();
  // The title can be an empty string; the headline is then left out, so that the column's gap
  // makes no blank space above the meta line.
  const { title, metaInfo } = useBasicPostData({ post });
  const { author } = post;
  return (
    <PostCard post={post} style={styles.item} onPress={goToPostDetails}>
      {!post.hide_meta_info && (
        <View aria-hidden>
          <PhotoProfile name={author?.name} source={{ uri: author?.avatar_url ?? '' }} size="md" />
        </View>
      )}
      <View style={styles.column}>
        <View aria-hidden style={styles.texts}>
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
    </PostCard>
  );
}

/**
 * Without flex: 1 the column would not be held to the width beside the avatar, and long titles
 * could run out of the row. Aligning to the start keeps the avatar at the top when a title takes
 * three lines.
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
