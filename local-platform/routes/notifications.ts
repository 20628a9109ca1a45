/*
 * Serves a member's notifications, the counters of unread things, and the preferences per medium.
 * The notification routes start from own, which narrows the community's rows to the calling
 * member, so nobody reads or changes those of others. Marking and archiving change the row first
 * and then announce it through announceNotifications. Preferences live in one map of the
 * community, under two kinds of keys.
 */
import type { Notification } from '../../src/data/notifications/records';
import { unreadCount } from '../answers/chat';
import { spaceMemberId } from '../answers/spaces';
import type { Api, MemberCall } from '../server/api';
import { page } from '../server/paging';
import { found } from '../server/refusal';
import { announceNotifications } from '../world/notify';
import type { NotificationRow } from '../world/types';
import { roomsOf } from './rooms';
import { unreadThreadIds } from './threads';

/**
 * Archiving takes a row out of the first three groups, whatever else is true of it, and leaves it
 * in the last one only.
 */
const groups: Record<string, (row: NotificationRow) => boolean> = {
  inbox: (row) => !row.isArchived,
  mentions: (row) => !row.isArchived && row.isMention,
  following: (row) => !row.isArchived && row.action === 'add',
  archived: (row) => row.isArchived,
};

export function notificationRoutes({ member: routes }: Api) {
  const own = ({ community, member }: MemberCall) =>
    community.notifications.filter(({ memberId }) => memberId === member.id);

  routes.get('/v1/community/:communityId/notifications', (call) => {
    // A missing group and an unknown one both lead to the inbox.
    const group = groups[call.query.notification_group ?? 'inbox'] ?? groups.inbox!;
    return page(own(call).filter(group), call.query, (row) => draw(call, row));
  });

  routes.get('/v3/community/:communityId/notifications/new_notifications_count', (call) => {
    // Mentions are counted within the inbox, not beside it: five unread rows with two mentions
    // among them give 5 and 2. Archived rows don't count, even if they were never read.
    const fresh = own(call).filter((row) => !row.readAt && !row.isArchived);
    return {
      new_notifications_count: fresh.length,
      new_mentions_count: fresh.filter(({ isMention }) => isMention).length,
      new_inbox_count: fresh.length,
      unread_chat_threads_count: unreadThreadIds(call).length,
    };
  });

  const one = '/v1/community/:communityId/notifications/:notificationId';
  const find = (call: MemberCall) =>
    found(own(call).find(({ id }) => String(id) === call.params.notificationId));
  routes.post(`${one}/mark_as_read`, (call) => {
    // The time of the first reading is kept when the row is marked again.
    find(call).readAt ??= new Date().toISOString();
    announceNotifications(call.world, call.community, call.member.id, 'notificationRead');
  });
  routes.post(`${one}/archive`, (call) => {
    find(call).isArchived = true;
    announceNotifications(call.world, call.community, call.member.id, 'notificationArchived');
  });

  routes.post('/v3/community/:communityId/notifications/mark_all_as_read', (call) => {
    const parent = call.body.parent_notifiable as { id: number | string } | undefined;
    for (const row of own(call)) {
      // Without a parent every row is marked. With one, only rows of the space with that id are,
      // and the id may arrive as a number or as text.
      if (!parent || row.spaceId === Number(parent.id)) row.readAt ??= new Date().toISOString();
    }
    announceNotifications(call.world, call.community, call.member.id, 'notificationRead');
  });

  routes.get('/v1/community/:communityId/messages/unread_chat_rooms', (call) => ({
    chat_rooms: roomsOf(call)
      .filter((room) => unreadCount(room, call.member.id) > 0)
      .map(({ id, uuid }) => ({ id, uuid })),
  }));

  preferenceRoutes(routes);
}

function draw({ community }: MemberCall, row: NotificationRow): Notification {
  // The actor may no longer be a member. The notification is still shown then, with an empty name
  // and no image.
  const actor = community.members.get(row.actorId);
  return {
    id: row.id,
    action: row.action,
    actor_name: actor?.name ?? '',
    actor_image: actor?.avatar,
    display_action: row.displayAction,
    notifiable_title: row.title,
    notification_text_structure: ['actor_name', 'display_action', 'notifiable_title'],
    created_at: row.createdAt,
    read_at: row.readAt,
    notifiable_type: row.notifiableType,
    notifiable: row.notifiable as Notification['notifiable'],
    space_id: row.spaceId,
    action_web_url: row.url,
  };
}

/**
 * The keys are part of the keys under which choices are saved, so renaming one turns its saved
 * choices back to the default. Their order here is the order in the answer.
 */
const activities = {
  post_comment: 'Comments on my posts',
  comment_reply: 'Replies to my comments',
  mention: 'Mentions',
  direct_messages: 'Direct messages',
  post_like: 'Likes on my posts',
  comment_like: 'Likes on my comments',
  live: 'Live streams/rooms',
  new_course_content: 'New course content',
};

/**
 * Two kinds of entries share the map. '7/email/mention' holds a boolean for an activity of member
 * 7, while 'email/31' holds the choice for the space membership 31. Reading and writing must build
 * the keys alike, or a saved choice is not found again.
 */
function preferenceRoutes(routes: Api['member']) {
  const path = '/v3/community/:communityId/notification_preferences';
  const choiceOf = ({ community }: MemberCall, medium: string, membershipId: string | number) =>
    String(community.preferences.get(`${medium}/${membershipId}`) ?? 'all');

  // Nothing has to be stored beforehand: an activity counts as enabled and a space as 'all' until
  // the member chooses otherwise. Only spaces the member belongs to are listed.
  routes.get(`${path}/:medium`, (call) => {
    const { community, member, params } = call;
    return {
      notification_preferences: Object.entries(activities).map(([type, name]) => ({
        type,
        name,
        enabled: community.preferences.get(`${member.id}/${params.medium}/${type}`) ?? true,
      })),
      space_preferences: community.spaces
        .filter(({ memberIds }) => memberIds.has(member.id))
        .map((space) => ({
          id: spaceMemberId(space, member),
          space_name: space.name,
          choice: choiceOf(call, params.medium!, spaceMemberId(space, member)),
          is_chat_space: space.space_type === 'chat',
        })),
    };
  });
  routes.put(`${path}/:medium`, ({ community, member, params, query }) => {
    const key = `${member.id}/${params.medium}/${query.type}`;
    // Query values are text, so only the word 'true' enables an activity, and a missing value
    // disables it.
    community.preferences.set(key, query.enabled === 'true');
  });
  routes.get(`${path}/space_members/:spaceMemberId`, (call) => ({
    email: choiceOf(call, 'email', call.params.spaceMemberId!),
    in_app: choiceOf(call, 'in_app', call.params.spaceMemberId!),
    push: choiceOf(call, 'push', call.params.spaceMemberId!),
  }));
  // The key needs no member id, because the membership id already stands for one member in one
  // space. A missing choice is saved as 'all', the same value that choiceOf gives for an absent
  // entry.
  routes.put(`${path}/:medium/spaces/:spaceMemberId`, ({ community, params, query }) => {
    community.preferences.set(`${params.medium}/${params.spaceMemberId}`, query.choice ?? 'all');
  });
}
