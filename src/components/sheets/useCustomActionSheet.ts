import { type ActionSheetOptions, useActionSheet } from '@expo/react-native-action-sheet';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/components/theme/useTheme';

import { getFontFamily } from '../typography/getFontFamily';
import { getSheetMargin, topCorners } from './sheetShape';

const fontFamily = getFontFamily('400');

/** The library still counts a sheet as open when it tells what was chosen, and then opens no other. */
const CLOSING_MS = 50;

export function useCustomActionSheet() {
  const { background, labels, messaging, separators } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const { showActionSheetWithOptions } = useActionSheet();

  const themed = {
    tintColor: labels.secondary,
    destructiveColor: messaging.red,
    containerStyle: {
      backgroundColor: background.secondary,
      paddingBottom: bottom,
      // Within the screen the choices scroll.
      maxHeight: height - top - 24,
      marginHorizontal: getSheetMargin(width),
      ...topCorners,
    },
    titleTextStyle: { fontFamily, color: labels.primary, width: '100%' },
    messageTextStyle: { fontFamily, color: labels.tertiary, width: '100%' },
    textStyle: { fontFamily, width: '100%' },
    showSeparators: true,
    separatorStyle: { backgroundColor: separators.translucent },
  } as const;

  return {
    showActionSheet: (options: ActionSheetOptions, onSelect: (index?: number) => void) =>
      showActionSheetWithOptions({ ...themed, ...options }, (index) => {
        setTimeout(() => onSelect(index), CLOSING_MS);
      }),
  };
}
