/*
 * Builds the answers for posts and comments from the rows of a community, as the asking member
 * sees them. Likes, bookmarks, RSVPs and counts are worked out at each call from lists of ids, so
 * there are no totals to keep in step when a row changes. Posts and comments share the author's
 * record, the search for a bookmark and the list of open reports. Reports are counted for staff,
 * while others get 0.
 */
import type { Comment } from '../../src/data/comments/records';
import type { Author, Post } from '../../src/data/posts/records';
import { sgidOf } from '../content/richBody';
import { postUrl } from '../world/notify';
import type { BookmarkRow, CommentRow, CommunityState, Member, PostRow } from '../world/types';
import { isStaff } from './spaces';
import type { Viewer } from './viewer';

/**
 * A person has two ids: `id` is that of the user, `community_member_id` that of the member. The
 * flags of the roles become a list, so an admin who is no moderator gets just "admin".
 */
export const authorAnswer = (community: CommunityState, member: Member): Author => ({
  id: member.userId,
  community_member_id: member.id,
  name: member.name,
  headline: member.headline,
  avatar_url: member.avatar,
  roles: (['admin', 'moderator'] as const).filter((role) => member.roles[role]),
  member_tags: community.tags.filter(({ id }) => member.tagIds.includes(id)),
  rich_text_field_sgid: sgidOf('member', member.id),
});

/**
 * The space and the author of the post must exist in the community, as neither lookup has a
 * fallback.
 */
export function postAnswer({ world, community, member }: Viewer, post: PostRow): Post {
  const space = community.spaces.find(({ id }) => id === post.spaceId)!;
  const author = community.members.get(post.memberId)!;
  // Shows the first three people in the order of the list. The ids passed in are those of members,
  // whereas the answer's `id` is the user's.
  const faces = (ids: number[]) =>
    ids.slice(0, 3).map((id) => {
      const { userId, name, avatar } = community.members.get(id)!;
      return { id: userId, name, avatar_url: avatar, community_member_id: id };
    });
  // A post with a legacy body names the "trix" editor, any other "tiptap". The small cover is
  // found by name: "oak.webp" becomes "oak-small.webp". The fields of an event are spread in last
  // and are absent altogether from other posts.
  return {
    id: post.id,
    post_type: post.type,
    space: {
      id: space.id,
      name: space.name,
      is_private: space.is_private,
      policies: { can_manage_space: isStaff(member) },
    },
    space_type: space.space_type,
    url: postUrl(community, post),
    created_at: post.createdAt,
    editor: post.legacyBody ? 'trix' : 'tiptap',
    is_pinned_at_top_of_space: Boolean(post.isPinned),
    topics: community.topics.filter(({ id }) => post.topicIds.includes(id)),
    name: post.name,
    display_title: post.displayTitle,
    body: post.legacyBody,
    tiptap_body: post.richBody,
    body_plain_text: post.plainText,
    body_plain_text_without_attachments: post.plainText,
    custom_html: post.customHtml,
    is_truncation_disabled: Boolean(post.showsWholeBody),
    hide_meta_info: Boolean(post.hidesMeta),
    cover_image: post.cover ?? null,
    cardview_image: post.cover?.replace('.webp', '-small.webp') ?? null,
    gallery: post.gallery && { images: post.gallery },
    author: authorAnswer(community, author),
    is_liking_enabled: post.allowsLikes,
    is_liked: post.likerIds.includes(member.id),
    user_likes_count: post.likerIds.length,
    first_liked_by: faces(post.likerIds),
    is_comments_enabled: post.allowsComments,
    is_comments_closed: Boolean(post.commentsClosed),
    comment_count: community.comments.filter(({ postId }) => postId === post.id).length,
    post_follower_id: post.followerIds.has(member.id) ? post.id * 10 : null,
    bookmark_id: bookmarkId({ world, community, member }, [post.event ? 'event' : 'post'], post.id),
    unresolved_flagged_reports_count: isStaff(member)
      ? openReports(community).filter(({ postId }) => postId === post.id).length
      : 0,
    ...(post.event && {
      event_setting_attributes: {
        ...post.event.setting,
        rsvp_count: post.event.attendeeIds.length,
      },
      event_attendees: {
        count: post.event.attendeeIds.length,
        records: faces(post.event.attendeeIds),
      },
      rsvp_status: rsvpStatus(post, member),
      invited_attendee: post.event.invitedIds.has(member.id),
      paywall_attributes: post.event.paywall,
      recurring_setting_attributes: post.event.repeats ? { frequency: 'weekly' } : null,
    }),
  };
}

/**
 * An attendee counts as "yes" even if also listed as declined. Null means no response yet, or a
 * post that is no event.
 */
const rsvpStatus = ({ event }: PostRow, { id }: Member) => {
  if (event?.attendeeIds.includes(id)) return 'yes';
  return event?.declinedIds.has(id) ? 'no' : null;
};

/**
 * The type has to match as well as the id, since a message and a post may have the same number. An
 * event is a post too, but its bookmark is looked for under "event". Gives null where the member
 * has no such bookmark.
 */
export const bookmarkId = (
  { community, member }: Viewer,
  types: BookmarkRow['type'][],
  recordId: number,
) =>
  community.bookmarks.find(
    (one) => one.memberId === member.id && types.includes(one.type) && one.recordId === recordId,
  )?.id ?? null;

const openReports = ({ reports }: CommunityState) => reports.filter((one) => !one.isResolved);

/**
 * Limits the replies sent along with a comment; `replies_count` still tells their full number.
 */
const PREVIEWED_REPLIES = 3;

/** A top-level comment brings its first replies along. */
export function commentAnswer(viewer: Viewer, comment: CommentRow): Comment {
  // Calls itself for the previewed replies. These have a parent, so they get neither `replies` nor
  // `replies_count`, and the recursion ends after one step.
  const { community, member } = viewer;
  // The post gives the space, the address and the title, so a comment can't be answered without
  // its post.
  const post = community.posts.find(({ id }) => id === comment.postId)!;
  const replies = community.comments.filter(({ parentId }) => parentId === comment.id);
  return {
    id: comment.id,
    parent_comment_id: comment.parentId,
    post_id: post.id,
    space_id: post.spaceId,
    community_member_id: comment.memberId,
    author: authorAnswer(community, community.members.get(comment.memberId)!),
    created_at: comment.createdAt,
    tiptap_body: comment.richBody,
    body: comment.legacyBody,
    is_liked: comment.likerIds.includes(member.id),
    user_likes_count: comment.likerIds.length,
    ...(comment.parentId === null && {
      replies: replies.slice(0, PREVIEWED_REPLIES).map((one) => commentAnswer(viewer, one)),
      replies_count: replies.length,
    }),
    bookmark_id: bookmarkId(viewer, ['comment'], comment.id),
    show_url: `${postUrl(community, post)}#comment_wrapper_${comment.id}`,
    unresolved_flagged_reports_count: isStaff(member)
      ? openReports(community).filter(({ commentId }) => commentId === comment.id).length
      : 0,
    post_name: post.displayTitle,
  };
}
