import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { navigationRef } from '../navigationRef';
import type { AppNavigation } from '../routes';

export type Exit = {
  /** Milliseconds. */
  delay?: number;
  /** The link's own screen stays below. */
  staysBeneath?: boolean;
};

/** Gives the way out of a link that leads nowhere. */
export function useShowContentNotFound({ delay = 0, staysBeneath = false }: Exit = {}) {
  const navigation = useNavigation<AppNavigation>();
  const [isDue, setIsDue] = useState(false);

  const leave = useEffectEvent(() => {
    if (!navigation.isFocused()) return;
    // Only the root stack has the next screen, so `replace` would take the tabs away with it.
    if (!staysBeneath) navigation.pop();
    navigationRef.navigate('CommunityNotFound');
  });

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => leave(), delay);
    return () => clearTimeout(timer);
  }, [isDue, delay]);

  return () => setIsDue(true);
}
