import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { column } from '@/components/containers/column';
import { useTheme } from '@/components/theme/useTheme';
import type { Written } from '@/data/writing/records';
import { useDraft } from '@/data/writing/store';
import { getStripTexts } from '@/data/writing/written';

import { type Composer, UnsentText } from './UnsentText';

/** With `answers` it shows only what answers the same comment. */
type UnsentStripProps = Composer & { outboxPlace: string; answers?: Written['answers'] };

/**
 * What was sent from here and didn't go through. It never comes back into the field by itself, where it
 * would slip into other words. The oldest is open until another one is tapped.
 */
export function UnsentStrip({ outboxPlace, answers, ...composer }: UnsentStripProps) {
  const { background, border } = useTheme();
  const { height } = useWindowDimensions();
  const outbox = useDraft(outboxPlace, (draft) => draft.outbox);
  const unsent = getStripTexts(outbox, answers?.commentId);
  const [tappedKey, setTappedKey] = useState<string>();
  const open = unsent.find(({ key }) => key === tappedKey) ?? unsent[0];
  if (!open) return null;
  const look = {
    // Leaves room for the messages above the keyboard.
    maxHeight: height / 5,
    borderColor: border.primary,
    backgroundColor: background.secondary,
  };
  return (
    <ScrollView
      keyboardShouldPersistTaps="always"
      style={[styles.strip, look]}
      contentContainerStyle={styles.texts}
    >
      {unsent.map((one) => (
        <UnsentText
          key={one.key}
          unsent={one}
          isOpen={one === open}
          onOpen={() => setTappedKey(one.key)}
          composer={composer}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, borderBottomWidth: 1 },
  texts: { ...column, paddingHorizontal: 16 },
});
