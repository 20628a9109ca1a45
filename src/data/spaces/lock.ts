import type { Space } from './records';

type Locked = Pick<Space, 'is_private' | 'is_member' | 'lock_screen_blocks' | 'policies'>;

/** A private space that the member has not joined. */
export const isLockedForViewer = ({ is_private, is_member }: Locked) => is_private && !is_member;

/** The platform shows its content to members alone. */
export const isClosedToViewer = ({ policies }: Pick<Space, 'policies'>) =>
  policies?.can_view_space === false;

/** A cached space after the platform has refused it, as when somebody has ended the membership. */
export const closeToViewer = (space: Space): Space => ({
  ...space,
  is_member: false,
  policies: { can_view_space: false },
});

/** Whether the space shows its lock screen in place of its content. */
export const hasLockScreen = (space: Locked) =>
  isLockedForViewer(space) &&
  Boolean(space.lock_screen_blocks?.length) &&
  !space.policies?.can_view_space;
