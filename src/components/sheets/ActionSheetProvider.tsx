import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { PressFilter } from '@/device/pressFilter/PressFilter';

import { ActionSheet, type Question } from './ActionSheet';
import { isSpotShielded, noteMouse, noteTouch, TapShield } from './TapShield';
import { AskContext } from './useCustomActionSheet';

/** Draws what `useCustomActionSheet` asks, above everything else. */
export function ActionSheetProvider({ children }: { children: ReactNode }) {
  const [question, setQuestion] = useState<Question>();
  return (
    <AskContext value={setQuestion}>
      <PressFilter
        isIgnored={isSpotShielded}
        {...{ onTouchStartCapture: noteTouch, onMouseDown: noteMouse }}
        style={styles.app}
      >
        {children}
        <TapShield />
        {question && <ActionSheet question={question} onClose={() => setQuestion(undefined)} />}
      </PressFilter>
    </AskContext>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
