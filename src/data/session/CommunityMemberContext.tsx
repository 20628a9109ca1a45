import { createContext, useContext, type ReactNode } from 'react';

import { usePersistentState } from '@/api/usePersistentState';

import type { CommunityMember } from './records';

type CommunityMemberContextValue = {
  currentCommunityMember: CommunityMember | null;
  setCurrentCommunityMember: (value: CommunityMember | null) => void;
  isAdmin: boolean;
};

const CommunityMemberContext = createContext({} as CommunityMemberContextValue);

export const useCommunityMemberContext = () => useContext(CommunityMemberContext);

export function CommunityMemberProvider({ children }: { children: ReactNode }) {
  const [currentCommunityMember, setCurrentCommunityMember] =
    usePersistentState<CommunityMember | null>('current-community-member', null);
  const isAdmin = currentCommunityMember?.roles?.admin ?? false;
  return (
    <CommunityMemberContext value={{ currentCommunityMember, setCurrentCommunityMember, isAdmin }}>
      {children}
    </CommunityMemberContext>
  );
}
