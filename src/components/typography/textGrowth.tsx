import { createContext, type ReactNode } from 'react';

/** How much larger a phone's setting makes texts at most; without a value, as much as it wants. */
export const TextGrowthContext = createContext<number | undefined>(undefined);

/** A bar has one height, whatever the text size. */
export const LARGEST_BAR_GROWTH = 1.3;

type Texts = { children: ReactNode };

export const BarTexts = ({ children }: Texts) => (
  <TextGrowthContext value={LARGEST_BAR_GROWTH}>{children}</TextGrowthContext>
);

/** What scrolls below a bar is drawn by the same navigator, and grows without an end. */
export const PageTexts = ({ children }: Texts) => (
  <TextGrowthContext value={undefined}>{children}</TextGrowthContext>
);
