import { useEffect } from 'react';

import type { UseScreenReaderFocus } from './types';

export const useScreenReaderFocus: UseScreenReaderFocus = (opened) => {
  useEffect(() => {
    const before = document.activeElement as HTMLElement | null;
    const element = opened.current as unknown as HTMLElement | null;
    element?.focus({ preventScroll: true });
    return () => {
      // The focus stays when something else has taken it, such as the editor that a choice opens.
      const { activeElement: now, body } = document;
      if (!now || now === body || element?.contains(now)) before?.focus({ preventScroll: true });
    };
  }, [opened]);
};
