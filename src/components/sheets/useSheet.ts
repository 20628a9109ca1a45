import { useRef } from 'react';

import { useHaptics } from './useHaptics';
import type { SheetHandle } from './useModalHandle';
import { useNoteScreen } from './useNoteScreen';

/** Lets the keyboard and a menu that was pressed go away first. */
const OPENING_DELAY_MS = 200;

/** Opens a sheet a moment after the tap, which is felt at once. */
export function useSheet(haptic: 'medium' | 'rigid' = 'rigid') {
  const sheet = useRef<SheetHandle>(null);
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  const haptics = useHaptics();
  const noteScreen = useNoteScreen();

  const close = () => {
    clearTimeout(opening.current);
    sheet.current?.dismiss();
  };
  return {
    sheet,
    /**
     * Gives a function that closes the sheet unless it has been opened again: a late answer must
     * not close another one's sheet.
     */
    open() {
      haptics[haptic]();
      clearTimeout(opening.current);
      const isStillThere = noteScreen();
      const timer = setTimeout(() => {
        if (isStillThere()) sheet.current?.present();
      }, OPENING_DELAY_MS);
      opening.current = timer;
      return () => {
        if (opening.current === timer) close();
      };
    },
    close,
  };
}
