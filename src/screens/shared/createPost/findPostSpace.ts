import type { Space } from '@/data/spaces/records';

/**
 * The space that was picked for a post or, when that takes none any more, the one where the post was
 * begun. Nothing until it is known: the post must not go elsewhere meanwhile.
 */
export const findPostSpace = (
  spaces: Space[] | undefined,
  pickedId: number | undefined,
  begunIn: Space | undefined,
) => (pickedId ? spaces && (spaces.find(({ id }) => id === pickedId) ?? begunIn) : begunIn);
