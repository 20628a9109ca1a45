import type { Space } from '@/data/spaces/records';

import { groupSpaces } from './groupSpaces';

test('spaces of a group stand together, numbered groups first', () => {
  const names = ['Alpha', '2024', null, 'Alpha', '07', '7', undefined];
  const spaces = names.map((space_group_name, id) => ({ id, space_group_name }) as Space);
  const rows = groupSpaces(spaces).map((row) => (typeof row === 'string' ? row : row.id));
  expect(rows).toEqual(['7', 5, '2024', 1, 'Alpha', 0, 3, '', 2, 6, '07', 4]);
});
