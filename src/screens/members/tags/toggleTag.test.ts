import type { CommunityMemberTag } from '@/data/session/records';

import { toggleTag } from './toggleTag';

const tag = (id: number) => ({ id }) as CommunityMemberTag;

test.each([
  ['several', [1, 2], 3, true, [1, 2, 3]],
  ['several', [1, 2], 1, true, [2]],
  ['one', [1], 2, false, [2]],
  ['one', [2], 2, false, []],
])('picking %s: %j after a press on %i', (_name, selected, pressed, allowMulti, expected) => {
  // The pressed record comes from the list, not from the selection: only its id is the same.
  expect(toggleTag(selected.map(tag), tag(pressed), allowMulti)).toEqual(expected.map(tag));
});
