import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useTheme } from 'styled-components/native';

export function useTabStackOptions(): NativeStackNavigationOptions {
  const { background, labels } = useTheme();
  return {
    headerStyle: { backgroundColor: background.primary },
    headerShadowVisible: false,
    headerBackButtonDisplayMode: 'minimal',
    headerTintColor: labels.secondary,
    headerTitleAlign: 'center',
    // Screens without a surface of their own would show the container's colour.
    contentStyle: { backgroundColor: background.primary },
  };
}
