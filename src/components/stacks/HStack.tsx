import { StyleSheet, View } from 'react-native';

import { Stack, type StackProps } from './Stack';

type HStackProps = Omit<StackProps, 'spacer' | 'flex'> & {
  /** The gap between neighbours; a negative one makes them overlap. */
  spacing?: number;
};

export function HStack({ spacing = 0, style, ...stackProps }: HStackProps) {
  return (
    <Stack
      {...stackProps}
      style={[styles.row, style]}
      spacer={<View style={{ marginRight: spacing }} />}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexGrow: 0,
    flexShrink: 0,
    flexWrap: 'nowrap',
    alignItems: 'center',
    justifyContent: 'flex-start',
  },
});
