import { createContext, useContext, type ReactNode } from 'react';

import { usePersistentState } from '@/api/usePersistentState';

import type { Community } from './records';

type CommunitiesContextValue = {
  communities: Community[];
  setCommunities: (value: Community[]) => void;
};

const CommunitiesContext = createContext({} as CommunitiesContextValue);

export const useCommunitiesContext = () => useContext(CommunitiesContext);

export function CommunitiesProvider({ children }: { children: ReactNode }) {
  const [communities, setCommunities] = usePersistentState<Community[]>('current-communities', []);
  return (
    <CommunitiesContext value={{ communities, setCommunities }}>{children}</CommunitiesContext>
  );
}
