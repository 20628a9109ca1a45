import { Networking } from 'react-native';

import type { ClearCookies } from './types';

declare module 'react-native' {
  /** React Native exports this object, though its default types leave it out. */
  export const Networking: { clearCookies: (whenDone: (hadSome: boolean) => void) => void };
}

/** The app's own requests and its web views share one jar. */
export const clearCookies: ClearCookies = () =>
  new Promise((resolve) => Networking.clearCookies(() => resolve()));
