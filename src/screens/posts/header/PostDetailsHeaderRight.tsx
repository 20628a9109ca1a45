/*
 * Builds the right side of a post's header. The permissions are worked out once and decide two
 * things: whether there is a menu at all, and which items it has. The bookmark toggle stands apart
 * from them and is there for every post.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { BookmarkIcon } from '@/components/icons/BookmarkIcon';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { useToggleBookmark } from '@/data/bookmarks/useToggleBookmark';
import type { Post } from '@/data/posts/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';

import { getPostPermissions } from './getPostPermissions';
import { PostActionsMenu } from './PostActionsMenu';
import { useEditAndDeletePost } from './useEditAndDeletePost';

type PostDetailsHeaderRightProps = {
  post: Post;
  /** The post's own, or the whole record of it. */
  space: Post['space'];
  refetchPost: () => unknown;
};

/** What the header offers for a post: a bookmark, and the menu when there is anything in it. */
export function PostDetailsHeaderRight({ post, space, refetchPost }: PostDetailsHeaderRightProps) {
  const { currentCommunityMember } = useCommunityMemberContext();
  // The result is spread into the menu as props, so its keys must match the names of the menu's
  // flags. It must hold nothing but those flags too, since a single true among its values is what
  // makes the menu appear.
  const permissions = getPostPermissions({ post, space, member: currentCommunityMember });
  // Called even when no menu is drawn, because a hook must run on every render.
  const editAndDelete = useEditAndDeletePost({ post, spaceId: space?.id });
  return (
    <View style={styles.row}>
      <BookmarkToggle post={post} spaceId={space?.id} refetchPost={refetchPost} />
      {Object.values(permissions).includes(true) && (
        <PostActionsMenu post={post} {...permissions} {...editAndDelete} />
      )}
    </View>
  );
}

type BookmarkToggleProps = { post: Post; spaceId: number; refetchPost: () => unknown };

function BookmarkToggle({ post, spaceId, refetchPost }: BookmarkToggleProps) {
  const { labels } = useTheme();
  const haptics = useHaptics();
  // A post with event settings is bookmarked as an event, whatever else it holds.
  const { toggleBookmark, isLoading } = useToggleBookmark({
    bookmarkType: post.event_setting_attributes ? 'event' : 'post',
    postId: post.id,
    spaceId,
  });
  // The only source for the icon's fill and its label; no local state runs ahead of the record.
  const { bookmark_id: bookmarkId } = post;

  const toggle = () => {
    haptics.rigid();
    // The refetch waits for the toggle to succeed, so that it reads the new bookmark_id. Fetching
    // alongside the request could bring back the old one.
    void toggleBookmark(post).then(refetchPost);
  };
  return (
    <Pressable
      accessibilityLabel={bookmarkId ? 'Remove Bookmark' : 'Bookmark'}
      disabled={isLoading}
      hitSlop={12}
      onPress={toggle}
    >
      <BookmarkIcon
        size={24}
        color={labels.primary}
        fill={bookmarkId ? labels.primary : 'transparent'}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
});
