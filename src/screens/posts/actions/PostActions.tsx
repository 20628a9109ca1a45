/*
 * Draws the row of buttons under a post, with the author before it or the faces of some likers
 * after it, but not both. Two flags on the post and three optional props decide what appears.
 * Presses on like and comment go up to the caller through callbacks, while FollowButton runs its
 * own mutation. BarAuthor and FollowButton are components of their own, so their hooks run only in
 * bars that show them.
 */
import { StyleSheet, View } from 'react-native';

import { asList } from '@/api/query/asList';
import { FacePile } from '@/components/avatars/FacePile';
import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { CommentIcon } from '@/components/icons/CommentIcon';
import { NotificationIcon } from '@/components/icons/NotificationIcon';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { useFollowPostMutation } from '@/data/posts/mutations';
import type { Post } from '@/data/posts/records';
import { getTimeDistanceFromNowStrict } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';

import { BarButton } from './BarButton';
import { LikeButton } from './LikeButton';

type PostActionsProps = {
  post: Post;
  onLike: () => void;
  onComment: () => void;
  /** The author stands at the left, and nobody who liked the post at the right. */
  shouldShowAuthor?: boolean;
  /**
   * Keeps the bar on screen by itself when likes and comments are both off.
   */
  shouldShowFollowButton?: boolean;
  /**
   * Has no effect where liking is off, the author is shown or the list of likers is empty.
   */
  shouldShowLikedBy?: boolean;
};

/** The bar under a post: like, comment, follow, and who liked it. */
export function PostActions({
  post,
  onLike,
  onComment,
  shouldShowAuthor = false,
  shouldShowFollowButton = false,
  shouldShowLikedBy = true,
}: PostActionsProps) {
  const { labels } = useTheme();
  const { is_liking_enabled: canLike, is_comments_enabled: canComment } = post;
  // shouldShowAuthor doesn't count here: with likes, comments and follow all off there is no bar,
  // not even for the author. The return has to stay below useTheme, since hooks must run in the
  // same order on each render.
  if (!canLike && !canComment && !shouldShowFollowButton) return null;

  const likers = asList(post.first_liked_by);
  return (
    <View style={styles.bar}>
      {shouldShowAuthor && <BarAuthor post={post} />}
      <View style={styles.buttons}>
        {canLike && <LikeButton post={post} onLike={onLike} />}
        {canComment && (
          <BarButton
            accessibilityLabel="Comment"
            testID={`post-feed-card-comment-button-${post.id}`}
            count={post.comment_count}
            color={labels.tertiary}
            onPress={onComment}
          >
            <CommentIcon color={labels.tertiary} size={20} />
          </BarButton>
        )}
        {shouldShowFollowButton && <FollowButton post={post} />}
      </View>
      {canLike && likers.length > 0 && !shouldShowAuthor && shouldShowLikedBy && (
        <FacePile
          avatarImageSize="xs"
          size={3}
          hasToShowLabel={false}
          contentId={String(post.id)}
          contentType="post"
          firstThreeMembers={likers}
          totalCount={post.user_likes_count ?? 0}
        />
      )}
    </View>
  );
}

function BarAuthor({ post: { author, created_at } }: { post: Post }) {
  const { labels } = useTheme();
  const age = useAsOfNow(() => getTimeDistanceFromNowStrict(created_at, true));
  return (
    <View style={styles.author}>
      <PhotoProfile name={author?.name} source={{ uri: author?.avatar_url ?? '' }} size="sm" />
      <View style={styles.authorTexts}>
        <Display type="subhead-semibold" color={labels.primary} textAlign="left" numberOfLines={1}>
          {author?.name}
        </Display>
        <Display type="footnote" color={labels.tertiary} textAlign="left">
          {age}
        </Display>
      </View>
    </View>
  );
}

/**
 * The same call serves both directions: followPost gets just the post, and only the label and the
 * fill of the icon differ.
 */
function FollowButton({ post }: { post: Post }) {
  const { labels } = useTheme();
  const haptics = useHaptics();
  const { followPost } = useFollowPostMutation();
  // An id of 57 gives Unfollow and a filled icon; null, undefined or 0 gives Follow and an
  // outline.
  const isFollowing = Boolean(post.post_follower_id);
  return (
    <BarButton
      accessibilityLabel={isFollowing ? 'Unfollow' : 'Follow'}
      testID={`post-feed-card-follow-button-${post.id}`}
      onPress={() => {
        // The mutation takes a refused change back, and says so.
        void followPost({ post }).catch(() => {});
        // Runs without waiting for the mutation, so the tap is felt at once, even when the change
        // is refused later.
        haptics.rigid();
      }}
    >
      <NotificationIcon
        size={20}
        color={labels.tertiary}
        fill={isFollowing ? labels.tertiary : 'transparent'}
      />
    </BarButton>
  );
}

/**
 * Both author styles may shrink, so a long name is cut to one line and leaves room for the
 * buttons.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 24,
    gap: 12,
  },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 },
  authorTexts: { flexShrink: 1 },
});
