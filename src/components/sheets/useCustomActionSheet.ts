import { type ActionSheetOptions, useActionSheet } from '@expo/react-native-action-sheet';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from 'styled-components/native';

export function useCustomActionSheet() {
  const { background, labels, separators } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { showActionSheetWithOptions } = useActionSheet();

  const themed = {
    tintColor: labels.secondary,
    containerStyle: { backgroundColor: background.secondary, paddingBottom: bottom },
    titleTextStyle: { color: labels.primary, width: '100%' },
    messageTextStyle: { color: labels.tertiary, width: '100%' },
    textStyle: { width: '100%' },
    showSeparators: true,
    separatorStyle: { backgroundColor: separators.translucent },
  } as const;

  return {
    showActionSheet: (options: ActionSheetOptions, onSelect: (index?: number) => void) =>
      showActionSheetWithOptions({ ...themed, ...options }, onSelect),
  };
}
