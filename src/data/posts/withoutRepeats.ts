import type { Post } from './records';

/** New posts push older ones onto the next page, which then brings them again. */
export function withoutRepeats(posts: Post[]): Post[] {
  const seen = new Set<number>();
  return posts.filter(({ id }) => !seen.has(id) && seen.add(id));
}
