/*
 * Draws a circle filled with the given colour or else the theme's brand colour, and wraps it in a
 * touchable only when there is an action.
 */
import { TouchableHighlight, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

type RoundDotProps = {
  size?: number;
  backgroundColor?: string;
  hasBorder?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
};

export function RoundDot({
  size = 8,
  backgroundColor,
  hasBorder = false,
  onPress,
  accessibilityLabel,
}: RoundDotProps) {
  const { background } = useTheme();
  // Shared by both branches, so an action doesn't change the look. The border lies within the
  // size: 8 with a border of 2 leaves 4 of fill.
  const dot = {
    accessibilityLabel,
    style: {
      width: size,
      height: size,
      borderRadius: size / 2,
      backgroundColor: backgroundColor ?? background.brand,
      borderWidth: hasBorder ? 2 : 0,
      borderColor: background.primary,
    },
  };
  // A dot without an action leaves the tap to the row or avatar that it lies on.
  if (!onPress) return <View {...dot} />;
  // TouchableHighlight demands exactly one child, hence the empty view.
  return (
    <TouchableHighlight {...dot} onPress={onPress} underlayColor="#ccc">
      <View />
    </TouchableHighlight>
  );
}
