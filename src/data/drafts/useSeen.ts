import { useIsFocused } from '@react-navigation/native';
import { focusManager } from '@tanstack/react-query';
import { useEffect } from 'react';

import { changeDraft, useDraft } from './store';

/** What has come back to a place is missed until its screen is in front of the member. */
export function useSeen(place: string) {
  const isOnTop = useIsFocused();
  const hasMissed = useDraft(place, ({ missed }) => Boolean(missed?.length));
  useEffect(() => {
    if (!isOnTop || !hasMissed) return;
    const note = () => {
      if (focusManager.isFocused())
        changeDraft(place, (draft) => ({ ...draft, missed: undefined }));
    };
    note();
    return focusManager.subscribe(note);
  }, [place, isOnTop, hasMissed]);
}
