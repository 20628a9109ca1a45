import { View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

export function ItemSeparatorComponent({ marginHorizontal = 20 }: { marginHorizontal?: number }) {
  const { grays } = useTheme();
  return (
    <View
      style={{ height: 0.75, marginHorizontal, backgroundColor: grays.tertiary, opacity: 0.5 }}
    />
  );
}
