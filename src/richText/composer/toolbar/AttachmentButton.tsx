import type { ComponentType } from 'react';
import { TouchableOpacity } from 'react-native';

import type { IconProps } from '@/components/icons/createIcon';
import { useTheme } from '@/components/theme/useTheme';

type AttachmentButtonProps = {
  Icon: ComponentType<IconProps>;
  accessibilityLabel: string;
  disabled?: boolean;
  hasPaddingLeft?: boolean;
  /** Free space around the icon. */
  padding: number;
  size?: number;
  onPress: () => void;
};

/** An icon of the row below the editor. */
export function AttachmentButton({
  Icon,
  accessibilityLabel,
  disabled,
  hasPaddingLeft = true,
  padding,
  size = 20,
  onPress,
}: AttachmentButtonProps) {
  const { labels } = useTheme();
  return (
    <TouchableOpacity
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      // Who holds the microphone while speaking would speak in vain.
      onLongPress={onPress}
      style={{ padding, paddingLeft: hasPaddingLeft ? padding : 0 }}
    >
      <Icon color={labels.tertiary} size={size} />
    </TouchableOpacity>
  );
}
