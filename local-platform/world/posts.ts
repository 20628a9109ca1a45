import { firstWords } from '../content/excerpt';
import type { PostRow, World } from './types';

/** A post that a member has just written; `more` says what kind it is. */
export function newPost(
  world: World,
  more: Pick<PostRow, 'spaceId' | 'memberId' | 'type' | 'name' | 'plainText'> & Partial<PostRow>,
): PostRow {
  const id = world.nextId();
  return {
    id,
    slug: `post-${id}`,
    displayTitle: titleOf(more),
    createdAt: new Date().toISOString(),
    topicIds: [],
    allowsLikes: true,
    allowsComments: true,
    likerIds: [],
    followerIds: new Set([more.memberId]),
    ...more,
  };
}

/** The first line stands for a title that is missing. */
export const titleOf = ({ name, plainText }: Pick<PostRow, 'name' | 'plainText'>) =>
  name || firstWords(plainText.split('\n')[0]!, 80);

const activity = (post: PostRow) => post.likerIds.length * 2 + post.followerIds.size;

/** The feed sorts of the app; rows come newest first. */
export const sorts: Record<string, (a: PostRow, b: PostRow) => number> = {
  oldest: (a, b) => a.createdAt.localeCompare(b.createdAt),
  popular: (a, b) => activity(b) - activity(a),
  likes: (a, b) => b.likerIds.length - a.likerIds.length,
  alphabetical: (a, b) => a.displayTitle.localeCompare(b.displayTitle),
};

/** Coming events by their start, past ones from the last to the first. */
export function eventsOf(posts: PostRow[], past: boolean) {
  const now = new Date().toISOString();
  const start = (post: PostRow) => post.event?.setting.starts_at ?? '';
  return posts
    .filter((post) => post.event && past === post.event.setting.ends_at < now)
    .sort((a, b) => (past ? start(b).localeCompare(start(a)) : start(a).localeCompare(start(b))));
}
