import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

import type { UseScreenReaderFocus } from './types';

/** The system itself goes back to what was focused before. */
export const useScreenReaderFocus: UseScreenReaderFocus = (opened) => {
  useEffect(() => {
    if (opened.current) AccessibilityInfo.sendAccessibilityEvent(opened.current, 'focus');
  }, [opened]);
};
