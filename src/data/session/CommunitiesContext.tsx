import { createContext, useContext, type ReactNode } from 'react';

import { usePersistentState, useStoredCopy } from '@/api/usePersistentState';

import type { Community } from './records';
import { useGetCommunitiesApi } from './useGetCommunitiesApi';

type CommunitiesContextValue = { communities: Community[] };

const CommunitiesContext = createContext({} as CommunitiesContextValue);

export const useCommunitiesContext = () => useContext(CommunitiesContext);

const KEY = 'current-communities';

/** The platform's answer; until it comes, that of the last run. */
export function CommunitiesProvider({ children }: { children: ReactNode }) {
  const [stored] = usePersistentState<Community[]>(KEY, []);
  const { records } = useGetCommunitiesApi({ enabled: false });
  useStoredCopy(KEY, records);
  return (
    <CommunitiesContext value={{ communities: records ?? stored }}>{children}</CommunitiesContext>
  );
}
