import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionSheet, type Question } from './ActionSheet';
import { noteMouse, noteTouch, TapShield } from './TapShield';
import { AskContext } from './useCustomActionSheet';

/** Draws what `useCustomActionSheet` asks, above everything else. */
export function ActionSheetProvider({ children }: { children: ReactNode }) {
  const [question, setQuestion] = useState<Question>();
  return (
    <AskContext value={setQuestion}>
      <View {...{ onTouchStartCapture: noteTouch, onMouseDown: noteMouse }} style={styles.app}>
        {children}
        <TapShield />
        {question && <ActionSheet question={question} onClose={() => setQuestion(undefined)} />}
      </View>
    </AskContext>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
