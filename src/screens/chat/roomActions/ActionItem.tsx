import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';

type ActionItemProps = { children: ReactNode; onPress: () => void };

/** A row of an actions sheet: an icon and a label. */
export const ActionItem = ({ children, onPress }: ActionItemProps) => (
  <Pressable onPress={onPress} style={styles.row}>
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderRadius: 8,
  },
});
