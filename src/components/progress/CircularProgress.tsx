import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

import { AnimatedCircularProgress } from './AnimatedCircularProgress';

type CircularProgressProps = {
  /** From 0 to 100. */
  value?: number;
  /** Places the badge, which otherwise lies in the middle of a tile of 56 points. */
  style?: StyleProp<ViewStyle>;
};

/** The badge of something that is on its way. */
export function CircularProgress({ value = 0, style }: CircularProgressProps) {
  const { background, labels } = useTheme();
  return (
    <View
      accessibilityLabel={t('controls.progress')}
      accessibilityRole="progressbar"
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(value)}
      style={[styles.badge, { backgroundColor: labels.secondary }, style]}
    >
      <AnimatedCircularProgress
        percentage={value}
        radius={8}
        borderWidth={3}
        color={background.primary}
        secondaryColor={labels.tertiary}
        duration={200}
      />
    </View>
  );
}

const SIDE = 20;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 18,
    left: 19,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
  },
});
