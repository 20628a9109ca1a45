import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useState,
} from 'react';

import { useCommunityId } from '@/data/session/useCommunityId';

import type { Space } from './records';

type CurrentSpaceContextValue = {
  /** The space that the member is in. */
  currentSpace: Space | null;
  setCurrentSpace: Dispatch<SetStateAction<Space | null>>;
};

const CurrentSpaceContext = createContext({} as CurrentSpaceContextValue);

export const useCurrentSpaceContext = () => useContext(CurrentSpaceContext);

export function CurrentSpaceProvider({ children }: { children: ReactNode }) {
  const communityId = useCommunityId();
  const [currentSpace, setCurrentSpace] = useState<Space | null>(null);
  const [itsCommunityId, setItsCommunityId] = useState(communityId);
  // Reset with the community, or a new post would go to a space of the former one.
  if (itsCommunityId !== communityId) {
    setItsCommunityId(communityId);
    setCurrentSpace(null);
  }
  return (
    <CurrentSpaceContext value={{ currentSpace, setCurrentSpace }}>{children}</CurrentSpaceContext>
  );
}
