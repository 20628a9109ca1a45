import { createContext, useContext } from 'react';

/**
 * What a long press on a message or the like does. Its pictures and files take the touches upon
 * them, and hand this one on.
 */
export const LongPressContext = createContext<(() => void) | undefined>(undefined);

export const useLongPress = () => useContext(LongPressContext);
