import type { Space } from '@/api/records/space';

export type SpaceGroup = { title: string; data: Space[] };

/** The spaces under the names of their groups, in the server's order. */
export function groupSpaces(spaces: Space[]): SpaceGroup[] {
  const groups = new Map<string, Space[]>();
  for (const space of spaces) {
    const title = space.space_group_name ?? '';
    groups.set(title, [...(groups.get(title) ?? []), space]);
  }
  return [...groups].map(([title, data]) => ({ title, data }));
}
