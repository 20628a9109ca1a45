import { type ReactNode, useState } from 'react';

import { ActionSheet, type Question } from './ActionSheet';
import { TapShield } from './TapShield';
import { AskContext } from './useCustomActionSheet';

/** Draws what `useCustomActionSheet` asks, above everything else. */
export function ActionSheetProvider({ children }: { children: ReactNode }) {
  const [question, setQuestion] = useState<Question>();
  return (
    <AskContext value={setQuestion}>
      {children}
      <TapShield />
      {question && <ActionSheet question={question} onClose={() => setQuestion(undefined)} />}
    </AskContext>
  );
}
