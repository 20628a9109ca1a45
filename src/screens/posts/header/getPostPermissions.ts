/*
 * Works out the menu flags from three sources: who wrote the post, what the member may manage, and
 * what kind of post it is.
 */
import { asList } from '@/api/query/asList';
import type { Post } from '@/data/posts/records';
import type { CommunityMember } from '@/data/session/records';

type Looked = { post: Post; space: Post['space'] | undefined; member: CommunityMember | null };

/** What the member may do with a post; each entry is one of the post's menu. */
export function getPostPermissions({ post, space, member }: Looked) {
  // The null check matters: with no member and no author, two undefined ids would otherwise match
  // as one's own post.
  const isOwnPost = member !== null && member.id === post.author?.community_member_id;
  const canManage = Boolean(space?.policies?.can_manage_space || member?.roles?.admin);
  // Editing needs this on top of the right to delete, so a manager can delete an image post but
  // not edit it.
  const isEditable = post.post_type !== 'image' && post.editor === 'tiptap';
  const shouldShowDelete = canManage || isOwnPost;
  return {
    shouldShowShare: !space?.is_private,
    shouldShowReport: !asList(post.author?.roles).includes('admin') && !isOwnPost,
    shouldShowEdit:
      shouldShowDelete && isEditable && Boolean(member?.features?.tiptap_webview_editor_enabled),
    shouldShowDelete,
  };
}
