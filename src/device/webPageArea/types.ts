import type { ReactNode } from 'react';

/** Holds a web view that fills its screen, and ends above the keyboard. */
export type WebPageAreaProps = { children: ReactNode };
