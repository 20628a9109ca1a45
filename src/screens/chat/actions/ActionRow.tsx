import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Label, LabelTypes } from '@/components/typography/Label';

type ActionRowProps = { label: string; icon?: ReactNode; color?: string; onPress: () => void };

export const ActionRow = ({ label, icon, color, onPress }: ActionRowProps) => (
  <Pressable accessibilityLabel={label} onPress={onPress} style={styles.row}>
    {icon}
    <Label type={LabelTypes.Lg} color={color} textAlign="left" selectable={false}>
      {label}
    </Label>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
});
