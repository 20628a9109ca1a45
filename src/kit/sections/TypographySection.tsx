import { Text } from 'react-native';

export function Section() {
  return <Text>Typography</Text>;
}
