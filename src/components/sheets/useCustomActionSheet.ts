import { type ActionSheetOptions, useActionSheet } from '@expo/react-native-action-sheet';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/components/theme/useTheme';

import { getFontFamily } from '../typography/getFontFamily';

const fontFamily = getFontFamily('400');

export function useCustomActionSheet() {
  const { background, labels, messaging, separators } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { showActionSheetWithOptions } = useActionSheet();

  const themed = {
    tintColor: labels.secondary,
    destructiveColor: messaging.red,
    containerStyle: {
      backgroundColor: background.secondary,
      paddingBottom: bottom,
      // As the other sheets.
      borderTopLeftRadius: 24,
      borderTopRightRadius: 24,
    },
    titleTextStyle: { fontFamily, color: labels.primary, width: '100%' },
    messageTextStyle: { fontFamily, color: labels.tertiary, width: '100%' },
    textStyle: { fontFamily, width: '100%' },
    showSeparators: true,
    separatorStyle: { backgroundColor: separators.translucent },
  } as const;

  return {
    showActionSheet: (options: ActionSheetOptions, onSelect: (index?: number) => void) =>
      showActionSheetWithOptions({ ...themed, ...options }, onSelect),
  };
}
