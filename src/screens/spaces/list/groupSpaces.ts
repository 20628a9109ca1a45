import type { Space } from '@/data/spaces/records';

/**
 * The names of the groups, each followed by its spaces, in the order of their first spaces. Years
 * and other whole numbers come first, in rising order. Spaces without a group stand under "".
 */
export function groupSpaces(spaces: Space[]): (string | Space)[] {
  // An object keeps just this order.
  const groups: Record<string, Space[]> = Object.create(null);
  for (const space of spaces) (groups[space.space_group_name ?? ''] ??= []).push(space);
  return Object.entries(groups).flat(2);
}
