/*
 * Stores notifications in a community and signals them to the connections of the member concerned.
 * The helpers that describe a post or comment give fields that fit into the news, which then fills
 * a row over its defaults.
 */
import { broadcast } from '../server/cable';
import type { CommentRow, CommunityState, NotificationRow, PostRow, World } from './types';

type News = Pick<NotificationRow, 'memberId' | 'actorId' | 'action' | 'displayAction'> &
  Partial<NotificationRow>;

/** Tells a member something and lets the open lists know. Nobody hears of their own deeds. */
export function notify(world: World, community: CommunityState, news: News) {
  if (news.memberId === news.actorId) return;
  // Stored before the announcement, so that a list which reloads on the event can find the row;
  // the front keeps the newest first.
  community.notifications.unshift(notificationRow(world, news));
  announceNotifications(world, community, news.memberId, 'newNotification');
}

/**
 * The news is spread last and so wins over every default, even the new id. An action containing
 * "mention" sets isMention unless the news brings its own value.
 */
export const notificationRow = (world: World, news: News): NotificationRow => ({
  id: world.nextId(),
  notifiableType: 'Post',
  notifiable: {},
  title: '',
  spaceId: null,
  url: '',
  createdAt: new Date().toISOString(),
  readAt: null,
  isArchived: false,
  isMention: news.action.includes('mention'),
  isSeen: false,
  ...news,
});

export function announceNotifications(
  world: World,
  community: CommunityState,
  memberId: number,
  event: 'newNotification' | 'notificationRead' | 'notificationArchived',
) {
  // The event carries only its name, no row.
  broadcast(
    world,
    (to) =>
      to.channel === 'NotificationChannel' &&
      to.community === community &&
      to.member.id === memberId,
    () => ({ event }),
  );
}

export const postUrl = (community: CommunityState, post: PostRow) => {
  const space = community.spaces.find(({ id }) => id === post.spaceId);
  return `http://${community.host}/c/${space?.slug}/${post.slug}`;
};

/** What a notification about a post says of it. */
export const aboutPost = (community: CommunityState, post: PostRow) => ({
  notifiableType: post.event ? 'Event' : 'Post',
  notifiable: { id: post.id, post_id: post.id, space_id: post.spaceId },
  title: post.displayTitle,
  spaceId: post.spaceId,
  url: postUrl(community, post),
});

/**
 * Title and space stay the post's; the later keys replace the rest, so a comment under an event
 * still counts as "Comment".
 */
export const aboutComment = (community: CommunityState, post: PostRow, comment: CommentRow) => ({
  ...aboutPost(community, post),
  notifiableType: 'Comment',
  notifiable: {
    id: comment.id,
    post_id: post.id,
    space_id: post.spaceId,
    parent_comment_id: comment.parentId,
  },
  url: `${postUrl(community, post)}#comment_wrapper_${comment.id}`,
});
