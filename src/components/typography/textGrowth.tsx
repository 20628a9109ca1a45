import { createContext, type ReactNode } from 'react';

/** The largest factor by which the phone's text size enlarges texts; undefined for no limit. */
export const TextGrowthContext = createContext<number | undefined>(undefined);

/** For bars, whose height doesn't change with the text size. */
export const LARGEST_BAR_GROWTH = 1.3;

type Texts = { children: ReactNode };

export const BarTexts = ({ children }: Texts) => (
  <TextGrowthContext value={LARGEST_BAR_GROWTH}>{children}</TextGrowthContext>
);

/** Lifts the limit again for the page below a bar, when one navigator draws both. */
export const PageTexts = ({ children }: Texts) => (
  <TextGrowthContext value={undefined}>{children}</TextGrowthContext>
);
