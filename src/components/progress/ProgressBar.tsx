import { Animated, StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

import { Body, BodyTypes } from '../typography/Body';
import { useProgressBarAnimation } from './useProgressBarAnimation';

type ProgressBarProps = ViewProps & {
  /** Of the item shown: lists reuse their rows, and a bar must not glide on from another item. */
  itemId: string | number;
  /** From 0 to 100. */
  progress: number;
  animationDuration?: number;
  color?: string;
  height?: number;
  progressText?: string;
};

export const ProgressBar = ({ itemId, ...props }: ProgressBarProps) => (
  <Bar key={itemId} {...props} />
);

function Bar({
  progress,
  animationDuration,
  color,
  height = 8,
  progressText,
  style,
  ...rowProps
}: Omit<ProgressBarProps, 'itemId'>) {
  const { background, labels } = useTheme();
  const { width } = useProgressBarAnimation({ percentage: progress, duration: animationDuration });

  return (
    <View
      accessibilityLabel={t('controls.progress')}
      accessibilityRole="progressbar"
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(progress)}
      {...rowProps}
      style={[styles.row, style]}
    >
      <View style={[styles.track, { height, backgroundColor: background.tertiary }]}>
        <Animated.View
          style={[styles.fill, { height, width, backgroundColor: color ?? labels.secondary }]}
        />
      </View>
      {progressText ? (
        <Body type={BodyTypes.Sm} color={labels.secondary}>
          {progressText}
        </Body>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 20 },
  track: { flex: 1, borderRadius: 8, overflow: 'hidden' },
  fill: { borderRadius: 8 },
});
