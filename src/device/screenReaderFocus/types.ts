import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Moves a screen reader to what has just opened, and back when that closes. */
export type UseScreenReaderFocus = (opened: RefObject<View | null>) => void;
