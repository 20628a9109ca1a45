import { createContext, useContext, type ReactNode } from 'react';

import { usePersistentState } from '@/api/usePersistentState';

/** A member whose content this device leaves out, in all communities. */
export type BlockedUser = { communityMemberId: number; name: string; avatarUrl: string };

type MemberId = number | null | undefined;

type BlockedUsersContextValue = {
  blockedUsers: BlockedUser[];
  addUserToBlockedList: (user: BlockedUser) => void;
  removeUserFromBlockedList: (communityMemberId: number) => void;
  isUserBlocked: (communityMemberId: MemberId) => boolean;
  /** Despite its name the test for `filter`: true for posts to keep. */
  isPostFromBlockedUser: (post: { author?: { community_member_id?: MemberId } | null }) => boolean;
  /** Like `isPostFromBlockedUser`: true for comments to keep. */
  isCommentFromBlockedUser: (comment: { community_member_id?: MemberId }) => boolean;
};

const BlockedUsersContext = createContext<BlockedUsersContextValue>({
  blockedUsers: [],
  addUserToBlockedList: () => {},
  removeUserFromBlockedList: () => {},
  isUserBlocked: () => false,
  isPostFromBlockedUser: () => true,
  isCommentFromBlockedUser: () => true,
});

export const useBlockedUsersContext = () => useContext(BlockedUsersContext);

const NOBODY: BlockedUser[] = [];

export function BlockedUsersProvider({ children }: { children: ReactNode }) {
  const [blockedUsers, setBlockedUsers] = usePersistentState('blocked-users', NOBODY);

  const isUserBlocked = (id: MemberId) =>
    blockedUsers.some(({ communityMemberId }) => communityMemberId === id);

  const value: BlockedUsersContextValue = {
    blockedUsers,
    addUserToBlockedList: (user) => setBlockedUsers((users) => [...users, user]),
    removeUserFromBlockedList: (id) =>
      setBlockedUsers((users) => users.filter(({ communityMemberId }) => communityMemberId !== id)),
    isUserBlocked,
    isPostFromBlockedUser: (post) => !isUserBlocked(post.author?.community_member_id),
    isCommentFromBlockedUser: (comment) => !isUserBlocked(comment.community_member_id),
  };
  return <BlockedUsersContext value={value}>{children}</BlockedUsersContext>;
}
