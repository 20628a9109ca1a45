import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';

import { LockIcon } from '@/components/icons/LockIcon';
import { withOpacity } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { GamificationStats } from '@/data/session/records';
import { t } from '@/i18n/translate';
import { inWords } from '@/utils/inWords';

import { getLevelTheme } from './getLevelTheme';

type GamificationLevelBadgeProps = Omit<TouchableOpacityProps, 'children'> & {
  gamificationStats?: Partial<GamificationStats> | null;
  /** A level that the member has not reached. */
  isLocked?: boolean;
  backgroundColor?: string;
  shouldAddPadding?: boolean;
  /** Names the points alone, not what they lead to. */
  useShortText?: boolean;
};

/** A level's number and name, and the points that it or the next one takes. */
export function GamificationLevelBadge({
  gamificationStats,
  isLocked = false,
  backgroundColor,
  shouldAddPadding = true,
  useShortText = false,
  style,
  accessibilityLabel,
  ...touchableProps
}: GamificationLevelBadgeProps) {
  const theme = useTheme();
  const { labels, background, separators } = theme;
  const { current_level, current_level_name, points_to_next_level } = gamificationStats ?? {};
  const tier = getLevelTheme(Number(current_level), theme);
  const discColor = isLocked ? separators.translucent : tier.background;
  const points = t(
    useShortText ? 'gamification.shortPointsToNextLevel' : 'gamification.pointsToNextLevel',
    { count: Number(points_to_next_level ?? 0) },
  );

  return (
    <TouchableOpacity
      accessibilityRole={touchableProps.onPress ? 'button' : undefined}
      disabled={!touchableProps.onPress}
      {...touchableProps}
      accessibilityLabel={inWords(
        accessibilityLabel ?? current_level,
        current_level_name,
        points,
        isLocked && t('controls.locked'),
      )}
      style={[
        styles.row,
        shouldAddPadding && styles.padded,
        { backgroundColor: backgroundColor ?? withOpacity(background.primary, 0.6) },
        style,
      ]}
    >
      <View style={[styles.disc, { backgroundColor: discColor }]}>
        {isLocked ? (
          <LockIcon size={16} color={labels.tertiary} />
        ) : (
          <Display type="subhead-semibold" color={tier.label}>
            {current_level}
          </Display>
        )}
      </View>
      <View style={styles.details}>
        <Display
          type="subhead-semibold"
          color={isLocked ? labels.tertiary : tier.label}
          textAlign="left"
        >
          {current_level_name}
        </Display>
        <Display
          type="footnote"
          color={labels.tertiary}
          textAlign="left"
          accessibilityLabel="gamification-level-info"
        >
          {points}
        </Display>
      </View>
    </TouchableOpacity>
  );
}

const DISC = 34;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, borderRadius: 16 },
  padded: { padding: 8 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
  },
  details: { flexShrink: 1 },
});
