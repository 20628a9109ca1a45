import { useEffect, useEffectEvent } from 'react';

import type { UseBackRequest } from './types';

/** In a browser the Escape key closes what lies on top; its back button belongs to the pages. */
export const useBackRequest: UseBackRequest = (onBack) => {
  const answer = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape' && onBack()) event.stopImmediatePropagation();
  });
  useEffect(() => {
    const listen = (event: KeyboardEvent) => answer(event);
    document.addEventListener('keydown', listen);
    return () => document.removeEventListener('keydown', listen);
  }, []);
};
