import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import { useNoteScreen } from './useNoteScreen';

/** What lies above the screens would also lie above one that a notification or a link opens. */
export function useCloseWhenScreenChanges(close: () => void) {
  const navigation = use(NavigationContainerRefContext);
  const noteScreen = useEffectEvent(useNoteScreen());
  const closeNow = useEffectEvent(close);
  useEffect(() => {
    const isStillThere = noteScreen();
    return navigation?.addListener('state', () => {
      if (!isStillThere()) closeNow();
    });
  }, [navigation]);
}
