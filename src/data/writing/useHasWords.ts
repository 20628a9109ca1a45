import { useEffect, useSyncExternalStore } from 'react';

import { EMPTY, followDraft, getDraft, readDraft, useDraft } from './store';
import { hasWords } from './written';

/**
 * Whether something is written or unsent at a place. Then its composer stays, also when nothing can be
 * sent from there any more: its writer may still take the words.
 */
export const useHasWords = (place: string) => useDraft(place, hasWords);

/** Those of several places. */
export function usePlacesWithWords(places: string[]): string[] {
  const names = places.join(' ');
  useEffect(() => {
    for (const place of names.split(' ')) if (place) void readDraft(place);
  }, [names]);
  const written = useSyncExternalStore(
    (listener) => {
      const stops = places.map((place) => followDraft(place, listener));
      return () => stops.forEach((stop) => stop());
    },
    () => places.filter((place) => hasWords(getDraft(place) ?? EMPTY)).join(' '),
  );
  return written.split(' ');
}
