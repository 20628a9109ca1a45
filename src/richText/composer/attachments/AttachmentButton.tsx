import type { ComponentType } from 'react';
import { TouchableOpacity } from 'react-native';

import type { IconProps } from '@/components/icons/createIcon';
import { useTheme } from '@/components/theme/useTheme';

type AttachmentButtonProps = {
  Icon: ComponentType<IconProps>;
  accessibilityLabel: string;
  color?: string;
  stroke?: string;
  fill?: string;
  disabled?: boolean;
  hasPaddingLeft?: boolean;
  /** Free space around the icon. */
  padding?: number;
  size?: number;
  onPress: () => void;
};

/** An icon of the row below an editor. */
export function AttachmentButton({
  Icon,
  accessibilityLabel,
  color,
  stroke,
  fill,
  disabled,
  hasPaddingLeft = true,
  padding = 0,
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
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        padding,
        paddingLeft: hasPaddingLeft ? padding : 0,
      }}
    >
      <Icon
        color={color ?? labels.tertiary}
        stroke={stroke ?? labels.tertiary}
        size={size}
        {...(fill && { fill })}
      />
    </TouchableOpacity>
  );
}
