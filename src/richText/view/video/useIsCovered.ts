import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

/**
 * Whether another screen or tab has come in front of this one. It stays in the page then, and its films
 * would go on.
 */
export function useIsCovered() {
  const screen = use(NavigationContext);
  const [isCovered, setIsCovered] = useState(false);
  useEffect(() => {
    const stopBlur = screen?.addListener('blur', () => setIsCovered(true));
    const stopFocus = screen?.addListener('focus', () => setIsCovered(false));
    return () => {
      stopBlur?.();
      stopFocus?.();
    };
  }, [screen]);
  return isCovered;
}
