import type { Space } from '@/data/spaces/records';

/** The names of the groups, each followed by its spaces, in the server's order. */
export function groupSpaces(spaces: Space[]): (string | Space)[] {
  const groups = new Map<string, Space[]>();
  for (const space of spaces) {
    const name = space.space_group_name ?? '';
    const group = groups.get(name);
    if (group) group.push(space);
    else groups.set(name, [space]);
  }
  return [...groups].flatMap(([name, group]) => (name ? [name, ...group] : group));
}
