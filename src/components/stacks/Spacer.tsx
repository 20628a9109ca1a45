import { View } from 'react-native';

export function Spacer({ height = 16, width = 16 }: { height?: number; width?: number }) {
  return <View style={{ height, width }} />;
}
