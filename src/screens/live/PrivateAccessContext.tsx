import { createContext, type ReactNode, useContext, useState } from 'react';

import type { QuickSearchRecord } from '@/data/search/records';

type PrivateAccess = {
  /** Whom a private live is for, in the order in which they were chosen. */
  members: QuickSearchRecord[];
  /** Takes a record in, or out when it is there. */
  toggleMember: (record: QuickSearchRecord) => void;
  clearMembers: () => void;
};

const PrivateAccessContext = createContext({} as PrivateAccess);

export const usePrivateAccess = () => useContext(PrivateAccessContext);

/** The form of a live room and the screens above it share one list; it ends with them. */
export function PrivateAccessProvider({ children }: { children: ReactNode }) {
  const [members, setMembers] = useState<QuickSearchRecord[]>([]);
  const toggleMember = (record: QuickSearchRecord) =>
    setMembers((current) => {
      const others = current.filter(({ id }) => id !== record.id);
      return others.length < current.length ? others : [...current, record];
    });
  const clearMembers = () => setMembers([]);
  return (
    <PrivateAccessContext value={{ members, toggleMember, clearMembers }}>
      {children}
    </PrivateAccessContext>
  );
}
