/*
 * The props that the phone's and the browser's RootLayout share.
 */
import type { ReactNode } from 'react';

export type RootLayoutProps = { backgroundColor: string; children: ReactNode };
