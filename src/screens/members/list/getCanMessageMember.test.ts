import { getCanMessageMember } from './getCanMessageMember';

const member = (messaging_enabled: boolean, can_receive_dm_from_current_member: boolean) => ({
  messaging_enabled,
  can_receive_dm_from_current_member,
});
const open = member(true, true);
const closed = member(false, true);

test.each([
  // One member: only whether they can be written to counts.
  [closed, undefined, false, 'enabled', false],
  [open, closed, false, 'enabled', true],
  [member(true, false), undefined, false, 'disabled', false],
  // A group: the first one chosen decides for all others.
  [open, closed, true, 'disabled', false],
  [closed, open, true, 'group_disabled', false],
  [member(false, false), open, true, 'disabled', false],
  [member(true, false), open, true, 'enabled', false],
  [open, open, true, 'enabled', true],
])('%j after %j, in a group: %p, is %s', (row, first, isGroup, status, canMessage) => {
  expect(getCanMessageMember(row, first, isGroup)).toEqual({ status, canMessage });
});
