import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** What lies above the screens would also lie above one that a notification or a link opens. */
export function useCloseWhenScreenChanges(close: () => void) {
  const navigation = use(NavigationContainerRefContext);
  const closeNow = useEffectEvent(close);
  useEffect(() => {
    const coveredKey = navigation?.getCurrentRoute()?.key;
    return navigation?.addListener('state', () => {
      if (navigation.getCurrentRoute()?.key !== coveredKey) closeNow();
    });
  }, [navigation]);
}
