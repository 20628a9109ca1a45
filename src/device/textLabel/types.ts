import type { ReactNode } from 'react';

/** What a screen reader is given for a text that has a label besides. */
export type GetTextLabel = (label: string | undefined, content: ReactNode) => string | undefined;
