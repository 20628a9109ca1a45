import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef } from 'react';

import { useHaptics } from './useHaptics';

/** Lets the keyboard and a menu that was pressed go away first. */
const OPENING_DELAY_MS = 200;

/** Opens a sheet a moment after the tap, which is felt at once. */
export function useSheet(haptic: 'medium' | 'rigid' = 'rigid') {
  const sheet = useRef<BottomSheetModal>(null);
  const haptics = useHaptics();
  return {
    sheet,
    /** Gives a function that keeps the sheet closed, as long as it has not opened yet. */
    open() {
      haptics[haptic]();
      const timer = setTimeout(() => sheet.current?.present(), OPENING_DELAY_MS);
      return () => clearTimeout(timer);
    },
    close: () => sheet.current?.dismiss(),
  };
}
