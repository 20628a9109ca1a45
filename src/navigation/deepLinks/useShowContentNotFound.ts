import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { navigationRef } from '@/routes/navigationRef';
import type { AppNavigation } from '@/routes/routes';

/** Gives the way out of a link that leads nowhere; it takes the given milliseconds. */
export function useShowContentNotFound(delay = 0) {
  const navigation = useNavigation<AppNavigation>();
  const [isDue, setIsDue] = useState(false);

  const leave = useEffectEvent(() => {
    if (!navigation.isFocused()) return;
    // Only the root stack has the next screen, so `replace` would take the tabs away with it.
    navigation.pop();
    navigationRef.navigate('CommunityNotFound');
  });

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => leave(), delay);
    return () => clearTimeout(timer);
  }, [isDue, delay]);

  return () => setIsDue(true);
}
