/*
 * Draws a post as a card around its pictures, with the parts around them chosen by the list's
 * view. A tap on the card, a picture or the comment button opens the post, and a double tap on a
 * picture likes it.
 */
import { StyleSheet, View } from 'react-native';

import { asList } from '@/api/query/asList';
import type { Post } from '@/data/posts/records';
import { PostActions } from '@/screens/posts/actions/PostActions';
import { ImagePostCarousel } from '@/screens/posts/ImagePostCarousel';

import type { DisplayView } from './displayView';
import { PostCard } from './PostCard';
import { PostExcerpt } from './PostExcerpt';
import { PostMetaInfo } from './PostMetaInfo';

type ImagePostProps = {
  post: Post;
  displayView?: DisplayView | null;
  onLike: () => void;
  goToPostDetails: () => void;
};

export function ImagePost({ post, displayView, onLike, goToPostDetails }: ImagePostProps) {
  const images = asList(post.gallery?.images);
  // A post without pictures takes no place in the list, not even an empty card.
  if (!images.length) return null;

  const isOnHome = displayView === 'home-feed';
  // On the home feed PostMetaInfo names the author above the pictures, so the actions don't repeat
  // it. In the 'feed' view the author shows unless the post hides it, and the likers never do. In
  // other views the likers take the place of a hidden author.
  const hasAuthor = !isOnHome && !post.hide_meta_info;
  return (
    <PostCard post={post} style={styles.item} onPress={goToPostDetails}>
      {isOnHome && (
        <View style={styles.inset}>
          <PostMetaInfo post={post} displayView={displayView} />
        </View>
      )}
      <ImagePostCarousel
        images={images}
        onPressImage={goToPostDetails}
        onDoublePressImage={onLike}
      />
      <View style={[styles.inset, styles.texts]}>
        {(isOnHome || displayView === 'feed') && (
          <PostExcerpt text={post.body_plain_text_without_attachments} />
        )}
        <PostActions
          post={post}
          onLike={onLike}
          onComment={goToPostDetails}
          shouldShowAuthor={hasAuthor}
          shouldShowLikedBy={!hasAuthor && displayView !== 'feed'}
        />
      </View>
    </PostCard>
  );
}

const styles = StyleSheet.create({
  item: { width: '100%', paddingVertical: 16, gap: 12 },
  inset: { paddingHorizontal: 20 },
  texts: { gap: 12 },
});
