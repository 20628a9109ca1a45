import type { Space } from './records';

type Locked = Pick<Space, 'is_private' | 'is_member' | 'lock_screen_blocks' | 'policies'>;

/** A private space that the member has not joined. */
export const isLockedForViewer = ({ is_private, is_member }: Locked) => is_private && !is_member;

/** Whether the space shows its lock screen in place of its content. */
export const hasLockScreen = (space: Locked) =>
  isLockedForViewer(space) &&
  Boolean(space.lock_screen_blocks?.length) &&
  !space.policies?.can_view_space;
