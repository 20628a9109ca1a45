import { View } from 'react-native';

import { Stack, type StackProps } from './Stack';

type VStackProps = Omit<StackProps, 'spacer'> & {
  /** The gap between neighbours; a negative one makes them overlap. */
  spacing?: number;
};

export function VStack({ spacing = 0, ...stackProps }: VStackProps) {
  return <Stack {...stackProps} spacer={<View style={{ marginBottom: spacing }} />} />;
}
