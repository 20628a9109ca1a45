import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, useContext } from 'react';

/**
 * Pictures and videos take taps on some screens only. A screen that draws another one in itself, as
 * the linking screens do, names that other one here.
 */
export const ScreenNameContext = createContext<string | undefined>(undefined);

export const useScreenName = (): string => {
  const embeddedScreen = useContext(ScreenNameContext);
  const route = useContext(NavigationRouteContext);
  return embeddedScreen ?? route?.name ?? '';
};
