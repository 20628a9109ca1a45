/*
 * Turns a notification into the screen or web page that it opens. The type picks the case, and the
 * ids come from the record it is about or, for some types, from the notification itself. Posts and
 * comments go through two helpers that reports share. When a needed id or address is missing the
 * answer is undefined, so callers must be ready for a notification that opens nothing.
 */
import { isWebAddress } from '@/config/addresses/urlParts';
import type { Notification } from '@/data/notifications/records';
import { getSpaceScreenBySpaceId } from '@/data/spaces/getSpaceScreen';
import type { Target } from '@/routes/routes';
import { toSpaceMessage } from '@/routes/toSpaceMessage';

import { getPostSlugFromWebLink, getSpaceSlugFromWebLink } from './webLinkSlugs';

/** A screen of the app, a page of the web, or nothing. */
type Destination = Target | { url: string } | undefined;

/** Where a notification leads. Ids that are 0 or empty stand for none. */
export async function getNotificationTarget(
  notification: Notification,
  communityId: string,
): Promise<Destination> {
  const { notifiable_type, space_id, action_web_url } = notification;
  // An empty record lets the cases read ids without checking for null first.
  const about = notification.notifiable ?? {};
  const url = typeof action_web_url === 'string' ? action_web_url : '';

  switch (notifiable_type) {
    case 'Post':
    case 'Event':
      // With || an id of 0 falls through as well: a post_id of 0 and an id of 3 open post 3.
      return toPost(about.post_id || about.id, about.space_id || space_id, communityId);
    case 'Comment':
      return toComment(about, about.id);
    case 'FlaggedContent':
      // A report's own id is never used. With id 9 and comment_id 7 it is comment 7 that opens;
      // without a comment_id it is the post.
      return about.comment_id
        ? toComment(about, about.comment_id)
        : toPost(about.post_id, about.space_id, communityId);
    case 'Live::Room':
    case 'LiveStreams::Room':
      return url ? { screen: 'LiveStreamWebViewScreen', params: { url } } : undefined;
    case 'Courses::Lesson':
      // The course is opened by its space id, and the lesson's own id plays no part.
      return space_id ? { screen: 'CourseScreen', params: { courseId: space_id } } : undefined;
    case 'SpaceMember':
      return about.space_id ? getSpaceScreenBySpaceId(about.space_id, communityId) : undefined;
    case 'ChatRoomMessage':
      // Only messages of rooms that belong to a space are notified here.
      return toSpaceMessage({
        spaceId: space_id,
        lessonId: about.lesson_id,
        parentMessageId: about.parent_message_id,
      });
    case 'Poll':
      // The record is required even though only its community_id is read, and both slugs are cut
      // from the address.
      if (!notification.notifiable || !url) return undefined;
      return {
        screen: 'PollLinking',
        params: {
          communityId: about.community_id ?? 0,
          spaceSlug: getSpaceSlugFromWebLink(url),
          postSlug: getPostSlugFromWebLink(url),
        },
      };
    case 'Contact':
      return about.id
        ? { screen: 'MemberScreen', params: { memberId: String(about.id) } }
        : undefined;
    case 'CommunityInbox::Message':
      return about.chat_id
        ? { screen: 'ChatRoomScreen', params: { chatId: about.chat_id } }
        : undefined;
    default:
      // Unknown types open their page only if it is a web address, so 'javascript:1' leads
      // nowhere.
      return isWebAddress(url) ? { url } : undefined;
  }
}

type About = NonNullable<Notification['notifiable']>;
type MaybeId = number | null | undefined;

const toPost = (postId: MaybeId, spaceId: MaybeId, communityId: string): Destination =>
  postId && spaceId
    ? { screen: 'PostDetailsScreen', params: { postId, spaceId, communityId } }
    : undefined;

/** A reply shows beneath its comment. */
function toComment(
  { parent_comment_id, post_id, space_id }: About,
  commentOrReplyId: MaybeId,
): Destination {
  // The screen opens on the parent comment when there is one. Reply 7 under comment 5 gives
  // commentId 5.
  const commentId = parent_comment_id || commentOrReplyId;
  if (!commentId || !post_id || !space_id) return undefined;
  // Set only for a reply: 7 in the case above, but undefined for a comment without a parent.
  const replyIdToScroll = parent_comment_id ? commentOrReplyId || undefined : undefined;
  return {
    screen: 'SingleCommentScreen',
    params: { commentId, postId: post_id, spaceId: space_id, replyIdToScroll },
  };
}
