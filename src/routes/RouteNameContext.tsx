import { createContext, useContext, type ReactNode } from 'react';

import { usePersistentState } from '@/api/usePersistentState';

type RouteNameContextValue = {
  currentRouteName: string | null;
  setCurrentRouteName: (value: string | null) => void;
};

const RouteNameContext = createContext({} as RouteNameContextValue);

export const useRouteNameContext = () => useContext(RouteNameContext);

export function RouteNameProvider({ children }: { children: ReactNode }) {
  const [currentRouteName, setCurrentRouteName] = usePersistentState<string | null>(
    'current-route',
    null,
  );
  return (
    <RouteNameContext value={{ currentRouteName, setCurrentRouteName }}>
      {children}
    </RouteNameContext>
  );
}
