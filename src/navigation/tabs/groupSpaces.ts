import type { Space } from '@/api/records/space';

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
