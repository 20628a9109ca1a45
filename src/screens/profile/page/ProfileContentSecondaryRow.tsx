import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

type ProfileContentSecondaryRowProps = {
  label: string;
  onPress: () => void;
  textColor?: string;
  accessibilityLabel?: string;
  testID?: string;
};

/** Does something at once, in place of leading to a list. */
export function ProfileContentSecondaryRow({
  label,
  onPress,
  textColor,
  accessibilityLabel,
  testID = 'profile-content-secondary-row',
}: ProfileContentSecondaryRowProps) {
  const { labels, separators } = useTheme();
  return (
    <Pressable
      onPress={onPress}
      testID={testID}
      style={[styles.row, { borderBottomColor: separators.translucent }]}
    >
      <Display
        type="subhead"
        color={textColor ?? labels.tertiary}
        textAlign="left"
        accessibilityLabel={accessibilityLabel}
      >
        {label}
      </Display>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', paddingVertical: 11, borderBottomWidth: 1 },
});
