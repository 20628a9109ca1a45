import type { Space } from '@/data/spaces/records';

/**
 * The space that a post is for. Nothing until it is known, or when that takes none any more: the post
 * must not go elsewhere, where others would read it.
 */
export const findPostSpace = (
  spaces: Space[] | undefined,
  spaceId: number | undefined,
  opener: Space | undefined,
) => (spaceId === opener?.id ? opener : spaces?.find(({ id }) => id === spaceId));
