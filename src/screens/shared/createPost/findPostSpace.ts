import type { Space } from '@/data/spaces/records';

/**
 * The space that a post is for or, when that takes none any more, the one from which the form is
 * opened. Nothing until it is known: the post must not go elsewhere meanwhile.
 */
export const findPostSpace = (
  spaces: Space[] | undefined,
  spaceId: number | undefined,
  opener: Space | undefined,
) =>
  !spaceId || spaceId === opener?.id
    ? opener
    : spaces && (spaces.find(({ id }) => id === spaceId) ?? opener);
