import { createContext, use } from 'react';

import type { ActionSheetOptions, Question } from './ActionSheet';

export const AskContext = createContext<(question: Question) => void>(() => {});

/** Offers choices in a sheet. `onSelect` gets the place of the chosen one, or else that of "cancel". */
export function useCustomActionSheet() {
  const ask = use(AskContext);
  return {
    showActionSheet: (options: ActionSheetOptions, onSelect: (index?: number) => void) =>
      ask({ ...options, onSelect }),
  };
}
