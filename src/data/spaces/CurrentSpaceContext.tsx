import { createContext, useContext, useState, type ReactNode } from 'react';

import type { Space } from './records';

type CurrentSpaceContextValue = {
  /** The space that the member is in. */
  currentSpace: Space | null;
  setCurrentSpace: (value: Space | null) => void;
};

const CurrentSpaceContext = createContext({} as CurrentSpaceContextValue);

export const useCurrentSpaceContext = () => useContext(CurrentSpaceContext);

export function CurrentSpaceProvider({ children }: { children: ReactNode }) {
  const [currentSpace, setCurrentSpace] = useState<Space | null>(null);
  return (
    <CurrentSpaceContext value={{ currentSpace, setCurrentSpace }}>{children}</CurrentSpaceContext>
  );
}
