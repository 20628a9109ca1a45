/*
 * Writes sample notifications for one member and puts the lists of a community in order of time.
 * Each notification takes its kind in turn from a table, whose last entry draws a random post,
 * event or comment and describes it. Posts and comments must therefore exist before
 * addNotifications runs, and sortByTime belongs after all the adding.
 */
import { aboutComment, aboutPost, notificationRow } from '../world/notify';
import type { CommunityState, Member, NotificationRow, PostRow, World } from '../world/types';
import type { Sampler } from './sampler';

/**
 * The part of a notification that follows from its subject; the loop adds the kind, the times and
 * the reading state.
 */
type About = Pick<
  NotificationRow,
  'actorId' | 'notifiableType' | 'notifiable' | 'title' | 'spaceId' | 'url'
>;

/** Gives a member their share of news about real posts and comments, some of it unread. */
export function addNotifications(
  sampler: Sampler,
  community: CommunityState,
  member: Member,
  count: number,
) {
  const { random, ago, world } = sampler;
  const others = [...community.members.values()].filter(
    ({ id, state }) => id !== member.id && state === 'active',
  );
  // Nobody hears of their own deeds, and whoever is named has written what opens.
  const byOthers = <Row extends { memberId: number }>(rows: Row[]) =>
    rows.filter(({ memberId }) => memberId !== member.id);
  const posts = byOthers(community.posts.filter((post) => post.type === 'basic').slice(0, 40));
  const events = community.posts.filter((post) => post.event);
  const comments = byOthers(community.comments);
  const post = (among: PostRow[]): About => {
    const row = random.pick(among);
    return { actorId: row.memberId, ...aboutPost(community, row) };
  };
  // The later actorId replaces the author, because anybody can like a post or send a reminder. The
  // actor still is an active member other than the receiver.
  const byAnybody = (among: PostRow[]) => ({ ...post(among), actorId: random.pick(others).id });
  const commentOn = (): About => {
    const comment = random.pick(comments);
    const answered = community.posts.find(({ id }) => id === comment.postId)!;
    return { actorId: comment.memberId, ...aboutComment(community, answered, comment) };
  };
  const kinds: [action: string, does: string, about: () => About][] = [
    ['comment', 'commented on', commentOn],
    ['like', 'liked', () => byAnybody(posts)],
    ['reply', 'replied to your comment on', commentOn],
    ['comment_mention', 'mentioned you in a comment on', commentOn],
    ['add', 'posted', () => post(posts)],
    ['mention', 'mentioned you in', () => post(posts)],
    ['event_reminder', 'invites you to', () => byAnybody(events)],
  ];
  for (let index = 0; index < count; index++) {
    // The seven kinds take turns, so index 7 is a comment again. about() is called in each round
    // and draws a new subject.
    const [action, displayAction, about] = kinds[index % kinds.length]!;
    const isNew = index < 5;
    community.notifications.push(
      notificationRow(world, {
        memberId: member.id,
        action,
        displayAction,
        ...about(),
        createdAt: ago({ hours: 1 + index * 7 }),
        readAt: isNew ? null : ago({ hours: index * 7 }),
        isSeen: !isNew,
        isArchived: index % 11 === 10,
      }),
    );
  }
}

/** Posts, comments and notifications were added in any order; the lists keep one each. */
export function sortByTime({ communities }: Pick<World, 'communities'>) {
  // ISO strings compare as text. Equal times give 0, and the stable sort then leaves them in the
  // order they were added.
  const byTime = (a: { createdAt: string }, b: { createdAt: string }) =>
    a.createdAt < b.createdAt ? -1 : Number(a.createdAt > b.createdAt);
  for (const community of communities) {
    // Swapped arguments put the newest first, for posts and notifications; comments run from the
    // oldest to the newest.
    community.posts.sort((a, b) => byTime(b, a));
    community.comments.sort(byTime);
    community.notifications.sort((a, b) => byTime(b, a));
  }
}
