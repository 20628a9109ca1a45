import { useEffect } from 'react';

import type { UseScreenReaderFocus } from './types';

export const useScreenReaderFocus: UseScreenReaderFocus = (opened) => {
  useEffect(() => {
    const before = document.activeElement as HTMLElement | null;
    const element = opened.current as unknown as HTMLElement | null;
    element?.focus({ preventScroll: true });
    return () => before?.focus({ preventScroll: true });
  }, [opened]);
};
