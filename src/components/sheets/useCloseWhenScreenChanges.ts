import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import { useNoteScreen } from './useNoteScreen';

/** Closes what lies above the screens when a notification or a link opens another one. */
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
