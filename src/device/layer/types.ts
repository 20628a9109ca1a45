import type { ReactNode } from 'react';

export type LayerProps = { isShown: boolean; children: ReactNode };
