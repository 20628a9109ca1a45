/*
 * Shows the member's photo, name, level name and remaining points above a strip of the community's
 * levels. The level is turned into a number once and then drives three things: the colour of the
 * level name and the strip, the check for the highest level, and the strip's current position.
 * Presses on the strip go straight to the parent.
 */
import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { withOpacity } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { GamificationLevel } from '@/data/gamification/records';
import type { CommunityMember } from '@/data/session/records';
import { t } from '@/i18n/translate';

import { getLevelTheme } from './getLevelTheme';
import { LevelStrip } from './LevelStrip';

type LevelCardProps = {
  member?: CommunityMember;
  levels: GamificationLevel[];
  onPressLevel: () => void;
};

/** Where the member stands among the community's levels. */
export function LevelCard({ member, levels, onPressLevel }: LevelCardProps) {
  const theme = useTheme();
  const { background, labels } = theme;
  const stats = member?.gamification_stats;
  // The platform may write numbers as texts.
  const level = Number(stats?.current_level ?? Number.NaN);
  // NaN means that the count is unknown and leaves the line beneath the level name blank. Zero is
  // a real count and still gets its text.
  const points = Number(stats?.points_to_next_level ?? Number.NaN);
  // With NaN as the level this is the label colour of the top tier.
  const color = getLevelTheme(level, theme).label;
  // `every` is true for an empty array, so the length check keeps a member from being at the top
  // before the levels are there. The order of the levels does not matter: with levels 1 to 9, a
  // member at 9 passes and one at 8 fails on the last. NaN fails each comparison.
  const isHighest = levels.length > 0 && levels.every((one) => one.level <= level);

  // The strip gets 0 in place of NaN, so levels above 0 appear locked. At the highest level the
  // text about it wins over the points, even if a number of points is present.
  return (
    <View style={[styles.card, { backgroundColor: withOpacity(background.primary, 0.6) }]}>
      <View style={styles.member}>
        <PhotoProfile size="xl" name={member?.name} source={{ uri: member?.avatar_url ?? '' }} />
        <View style={styles.texts}>
          <Display type="footnote" color={labels.quaternary} textAlign="left">
            {member?.name}
          </Display>
          <Title type="tertiary" color={color} textAlign="left">
            {stats?.current_level_name}
          </Title>
          <Display
            type="footnote"
            color={labels.quaternary}
            textAlign="left"
            accessibilityLabel="gamification-level-info"
          >
            {isHighest
              ? t('gamification.highestLevel')
              : !Number.isNaN(points) && t('gamification.pointsToNextLevel', { count: points })}
          </Display>
        </View>
      </View>
      <LevelStrip
        levels={levels}
        currentLevel={level || 0}
        isHighest={isHighest}
        color={color}
        onPressLevel={onPressLevel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, marginTop: 8, marginHorizontal: 20, paddingVertical: 16, borderRadius: 24 },
  member: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 2 },
});
