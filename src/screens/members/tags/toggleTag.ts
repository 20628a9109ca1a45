import type { CommunityMemberTag } from '@/data/session/records';

/** The selection after a press on `tag`. */
export function toggleTag(
  selection: CommunityMemberTag[],
  tag: CommunityMemberTag,
  allowMultiSelection: boolean,
): CommunityMemberTag[] {
  const others = selection.filter(({ id }) => id !== tag.id);
  const wasSelected = others.length < selection.length;
  if (!allowMultiSelection) return wasSelected ? [] : [tag];
  return wasSelected ? others : [...selection, tag];
}
