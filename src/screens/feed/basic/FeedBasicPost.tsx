/*
 * Draws a post for the feed, from its meta info down to its actions, with either the whole body or
 * an excerpt between them. The post's is_truncation_disabled flag decides which of the two it is.
 * The display view goes on to the meta info, and here it matters just for 'home-feed', which
 * leaves out the author's row.
 */
import { StyleSheet } from 'react-native';

import { FlexibleCoverImage } from '@/components/images/FlexibleCoverImage';
import { FirstAttachment } from '@/richText/view/FirstAttachment';
import { PostActions } from '@/screens/posts/actions/PostActions';
import { PostBodyRenderer } from '@/screens/posts/PostBodyRenderer';
import { getCoverImage, getPostTitle } from '@/screens/posts/useBasicPostData';

import type { DisplayView } from '../displayView';
import { PostCard } from '../PostCard';
import { PostExcerpt } from '../PostExcerpt';
import { PostMetaInfo } from '../PostMetaInfo';
import { PostTitle } from '../PostTitle';
import type { BasicPostProps } from './BasicPost';
import { PostAuthorInfo } from './PostAuthorInfo';

type FeedBasicPostProps = BasicPostProps & { displayView?: DisplayView | null };

export function FeedBasicPost({ post, displayView, onLike, goToPostDetails }: FeedBasicPostProps) {
  // Read once because two places depend on it: the cover itself, and the first attachment, which
  // stands in the excerpt branch when there is no cover. A post with a cover and an excerpt
  // therefore shows one picture from here, not two.
  const coverImage = getCoverImage(post);
  return (
    <PostCard post={post} style={styles.item} onPress={goToPostDetails}>
      <PostMetaInfo post={post} displayView={displayView} />
      {coverImage && <FlexibleCoverImage isInFeed source={{ uri: coverImage }} />}
      <PostTitle title={getPostTitle(post)} />
      {displayView !== 'home-feed' && <PostAuthorInfo post={post} />}
      {post.is_truncation_disabled ? (
        <PostBodyRenderer post={post} />
      ) : (
        <>
          <PostExcerpt text={post.body_plain_text_without_attachments} />
          {!coverImage && <FirstAttachment post={post} />}
        </>
      )}
      <PostActions post={post} onLike={onLike} onComment={goToPostDetails} />
    </PostCard>
  );
}

const styles = StyleSheet.create({
  item: { width: '100%', paddingHorizontal: 20, paddingVertical: 16, gap: 12 },
});
