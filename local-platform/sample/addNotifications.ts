import { aboutComment, aboutPost, notificationRow } from '../world/notify';
import type { CommunityState, Member, NotificationRow, World } from '../world/types';
import type { Sampler } from './sampler';

type About = Pick<NotificationRow, 'notifiableType' | 'notifiable' | 'title' | 'spaceId' | 'url'>;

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
  const posts = community.posts.filter((post) => post.type === 'basic').slice(0, 40);
  const events = community.posts.filter((post) => post.event);
  const commentOn = () => {
    const comment = random.pick(community.comments);
    return aboutComment(
      community,
      community.posts.find(({ id }) => id === comment.postId)!,
      comment,
    );
  };
  const kinds: [action: string, does: string, about: () => About][] = [
    ['comment', 'commented on', commentOn],
    ['like', 'liked', () => aboutPost(community, random.pick(posts))],
    ['reply', 'replied to your comment on', commentOn],
    ['comment_mention', 'mentioned you in a comment on', commentOn],
    ['add', 'posted', () => aboutPost(community, random.pick(posts))],
    ['mention', 'mentioned you in', () => aboutPost(community, random.pick(posts))],
    ['event_reminder', 'invites you to', () => aboutPost(community, random.pick(events))],
  ];
  for (let index = 0; index < count; index++) {
    const [action, displayAction, about] = kinds[index % kinds.length]!;
    const isNew = index < 5;
    community.notifications.push(
      notificationRow(world, {
        memberId: member.id,
        actorId: random.pick(others).id,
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
  const byTime = (a: { createdAt: string }, b: { createdAt: string }) =>
    a.createdAt < b.createdAt ? -1 : Number(a.createdAt > b.createdAt);
  for (const community of communities) {
    community.posts.sort((a, b) => byTime(b, a));
    community.comments.sort(byTime);
    community.notifications.sort((a, b) => byTime(b, a));
  }
}
