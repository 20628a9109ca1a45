import { createContext, useContext, useState, type ReactNode } from 'react';

import { usePersistentState, useStoredCopy } from '@/api/usePersistentState';

import { useGetCurrentCommunityMemberApi } from './queries';
import type { CommunityMember } from './records';

type CommunityMemberContextValue = {
  currentCommunityMember: CommunityMember | null;
  isAdmin: boolean;
};

export const CommunityMemberContext = createContext({} as CommunityMemberContextValue);

export const useCommunityMemberContext = () => useContext(CommunityMemberContext);

const KEY = 'current-community-member';

export function CommunityMemberProvider({ children }: { children: ReactNode }) {
  const [stored] = usePersistentState<CommunityMember | null>(KEY, null);
  const { data, isFetched } = useGetCurrentCommunityMemberApi({ enabled: false });
  useStoredCopy(KEY, data);

  // The stored record of the last run is used until the first answer only: after a change of
  // community it would be the wrong one.
  const [isOutdated, setIsOutdated] = useState(false);
  if (isFetched && !isOutdated) setIsOutdated(true);

  const currentCommunityMember = data ?? (isOutdated ? null : stored);
  const isAdmin = currentCommunityMember?.roles?.admin ?? false;
  return (
    <CommunityMemberContext value={{ currentCommunityMember, isAdmin }}>
      {children}
    </CommunityMemberContext>
  );
}
