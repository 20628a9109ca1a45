/*
 * Draws a post as a card: the cover with the author's avatar over its edge, then title, meta line
 * and actions. Cover, placeholder and texts come from useBasicPostData, while the author and the
 * flag that hides the meta info are read from the post itself. Pressing the card and pressing
 * comment both lead to the details.
 */
import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { FlexibleCoverImage } from '@/components/images/FlexibleCoverImage';
import { Display } from '@/components/typography/Display';
import { PostActions } from '@/screens/posts/actions/PostActions';
import { useBasicPostData } from '@/screens/posts/useBasicPostData';

import { PostCard } from '../PostCard';
import { PostTitle } from '../PostTitle';
import type { BasicPostProps } from './BasicPost';

/**
 * Limits the placeholder alone; a cover of the post's own gets no maxHeight here.
 */
const LARGEST_PLACEHOLDER = 176;

export function CardBasicPost({ post, onLike, goToPostDetails }: BasicPostProps) {
  const { coverImage, coverImagePlaceholder, title, metaInfo } = useBasicPostData({ post });
  // The flag drops avatar and meta line together and picks the smaller margin under the cover. A
  // post that isn't anonymous may still lack an author; its avatar then gets no name and an empty
  // uri.
  const { author, hide_meta_info: isAnonymous } = post;
  return (
    <PostCard post={post} style={styles.item} onPress={goToPostDetails}>
      <View aria-hidden style={isAnonymous ? styles.cover : styles.coverWithAuthor}>
        {coverImage ? (
          <FlexibleCoverImage isInFeed source={{ uri: coverImage }} />
        ) : (
          <FlexibleCoverImage source={coverImagePlaceholder} maxHeight={LARGEST_PLACEHOLDER} />
        )}
        {!isAnonymous && (
          <View style={styles.avatar}>
            <PhotoProfile
              name={author?.name}
              source={{ uri: author?.avatar_url ?? '' }}
              size="lg"
              hasBorder
            />
          </View>
        )}
      </View>
      <View aria-hidden style={styles.texts}>
        <PostTitle title={title} />
        {!isAnonymous && (
          <Display type="footnote" textAlign="left" selectable={false}>
            {metaInfo}
          </Display>
        )}
      </View>
      <PostActions
        post={post}
        onLike={onLike}
        onComment={goToPostDetails}
        shouldShowLikedBy={false}
      />
    </PostCard>
  );
}

/**
 * The avatar reaches 28 below the cover, which leaves 12 of the margin of 40 above the texts.
 */
const styles = StyleSheet.create({
  item: { width: '100%', paddingHorizontal: 20, paddingVertical: 16 },
  cover: { marginBottom: 16 },
  // The avatar hangs over the lower edge.
  coverWithAuthor: { marginBottom: 40 },
  avatar: { position: 'absolute', left: 10, bottom: -28 },
  texts: { gap: 4, marginBottom: 12 },
});
