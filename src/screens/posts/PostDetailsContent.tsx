/*
 * Lays out the top of a post: the carousel for image posts, or the cover image and title for
 * others, then the author and the body. useBasicPostData decides which kind it is and whether the
 * author is hidden. The body goes through PostAndEventDetailsBody, while a double tap on a picture
 * calls `onLike`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { asList } from '@/api/query/asList';
import { FlexibleCoverImage } from '@/components/images/FlexibleCoverImage';
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import type { Post } from '@/data/posts/records';
import type { AppNavigation } from '@/routes/routes';
import { AuthorInfo } from '@/screens/members/author/AuthorInfo';

import { useRowActions } from './actions/useRowActions';
import { ImagePostCarousel } from './ImagePostCarousel';
import { PostAndEventDetailsBody } from './PostAndEventDetailsBody';
import { SpaceName } from './SpaceName';
import { useBasicPostData } from './useBasicPostData';

/** The top of the details of a post that is no event. */
export function PostDetailsContent({ post }: { post: Post }) {
  const { labels } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  // PostHead takes its like handler from the same hook, so a double tap and the button below act
  // alike.
  const { onLike } = useRowActions(post);
  const { isImagePost, shouldHideMetaInfo, headline, authorName } = useBasicPostData({ post });
  const images = asList(post.gallery?.images);
  // An image post counts as having a body only if text remains besides its attachments, as the
  // carousel already shows the pictures. For other posts any of the three body fields will do.
  const hasBody = isImagePost
    ? post.body_plain_text_without_attachments
    : post.body || post.tiptap_body || post.custom_html;

  // The carousel stands outside the padded blocks because it insets its own pictures by 20; inside
  // one they would be inset twice and the pages would be narrower than the screen.
  return (
    <View style={styles.content}>
      {isImagePost && images.length > 0 && (
        <View style={styles.pictures}>
          <ImagePostCarousel images={images} onDoublePressImage={onLike} />
        </View>
      )}
      <View style={styles.block}>
        {!isImagePost && post.cover_image && (
          <FlexibleCoverImage
            source={{ uri: post.cover_image }}
            // The feed has shown this one already.
            smallSource={{ uri: post.cardview_image ?? undefined }}
          />
        )}
        <SpaceName
          space={post.space}
          onPress={(spaceId) => navigation.navigate('BasicSpaceScreen', { spaceId })}
        />
        {!isImagePost && post.name && (
          <Title
            type="primary"
            color={labels.primary}
            textAlign="left"
            accessibilityLabel="Post Title"
            style={styles.title}
          >
            {post.name}
          </Title>
        )}
        {!shouldHideMetaInfo && (
          <AuthorInfo
            isMultiLineTitle
            author={post.author}
            avatarUrl={post.author?.avatar_url}
            headline={headline}
            title={authorName}
          />
        )}
      </View>
      {hasBody && (
        <View style={styles.block}>
          <PostAndEventDetailsBody post={post} />
        </View>
      )}
    </View>
  );
}

/**
 * The title's negative margin takes 8 off the block's gap of 16, which leaves 8 between the
 * space's name and the title.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'flex-start', gap: 16, paddingTop: 6 },
  pictures: { width: '100%', paddingTop: 8 },
  block: { width: '100%', gap: 16, paddingHorizontal: 20 },
  title: { marginTop: -8 },
});
