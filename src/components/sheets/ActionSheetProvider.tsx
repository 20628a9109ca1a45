import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionSheet, type Question } from './ActionSheet';
import { notePresses, raiseShield, TapShield } from './TapShield';
import { AskContext } from './useCustomActionSheet';

/** Draws what `useCustomActionSheet` asks, above everything else. */
export function ActionSheetProvider({ children }: { children: ReactNode }) {
  const [question, setQuestion] = useState<Question>();
  useEffect(raiseShield, [question]);
  return (
    <AskContext value={setQuestion}>
      <View {...notePresses} style={styles.app}>
        {children}
        <TapShield />
        {question && <ActionSheet question={question} onClose={() => setQuestion(undefined)} />}
      </View>
    </AskContext>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
