import { createContext, useContext, type ReactNode } from 'react';

import { usePersistentState } from '@/api/usePersistentState';

import type { Community } from './records';

type CommunityContextValue = {
  currentCommunity: Community | null;
  setCurrentCommunity: (value: Community | null) => void;
};

const CommunityContext = createContext({} as CommunityContextValue);

export const useCommunityContext = () => useContext(CommunityContext);

export function CommunityProvider({ children }: { children: ReactNode }) {
  const [currentCommunity, setCurrentCommunity] = usePersistentState<Community | null>(
    'current-community',
    null,
  );
  return (
    <CommunityContext value={{ currentCommunity, setCurrentCommunity }}>
      {children}
    </CommunityContext>
  );
}
