import { View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

/** A thin line from edge to edge. */
export function Divider() {
  const { border } = useTheme();
  return <View style={{ height: 1, backgroundColor: border.primary }} />;
}
