import { hasWords } from './changes';
import { useDraft } from './store';

/**
 * Whether something is written or on its way at a place. Then its composer stays, also when nothing can
 * be sent from there any more: its writer may still take the words.
 */
export const useHasWords = (place: string) => useDraft(place, hasWords);
