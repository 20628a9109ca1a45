import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { AnimatedCircularProgress } from '@/components/progress/AnimatedCircularProgress';
import { useTheme } from '@/components/theme/useTheme';
import { Headline } from '@/components/typography/Headline';
import type { MemberPublicProfile } from '@/data/members/records';
import { getLevelTheme } from '@/screens/leaderboard/getLevelTheme';
import { inWords } from '@/utils/inWords';

type ProfilePhotoProps = {
  account: MemberPublicProfile;
  isLevelOpen: boolean;
  onPressLevel: () => void;
  /** The ring shows how far the member has come. */
  onRingFilled: () => void;
};

/** The member's picture, in a ring that fills towards the next level. */
export function ProfilePhoto({
  account,
  isLevelOpen,
  onPressLevel,
  onRingFilled,
}: ProfilePhotoProps) {
  const theme = useTheme();
  const { name, avatar_url, large_avatar_url, gamification_stats: stats } = account;
  const tier = getLevelTheme(Number(stats?.current_level), theme);
  return (
    <View>
      {stats && (
        <View style={styles.ring}>
          <AnimatedCircularProgress
            radius={PHOTO / 2 + RING_GAP}
            borderWidth={8}
            color={tier.label}
            secondaryColor={tier.background}
            percentage={stats.level_progress || 1}
            onAnimationEnd={onRingFilled}
          />
        </View>
      )}
      <PhotoProfile
        name={name}
        source={{ uri: large_avatar_url ?? '' }}
        smallSource={{ uri: avatar_url ?? '' }}
        size={PHOTO}
        isFull
      />
      {stats && (
        <TouchableOpacity
          accessibilityLabel={inWords('gamification-level', stats.current_level)}
          accessibilityRole="button"
          aria-expanded={isLevelOpen}
          activeOpacity={0.8}
          hitSlop={8}
          onPress={onPressLevel}
          style={[styles.level, { backgroundColor: theme.level.mid.background }]}
        >
          <Headline color={tier.label} selectable={false}>
            {stats.current_level}
          </Headline>
        </TouchableOpacity>
      )}
    </View>
  );
}

const PHOTO = 157;
const RING_GAP = 8;
const LEVEL = 34;

const styles = StyleSheet.create({
  ring: { position: 'absolute', top: -RING_GAP, left: -RING_GAP },
  level: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    alignItems: 'center',
    justifyContent: 'center',
    width: LEVEL,
    height: LEVEL,
    borderRadius: LEVEL / 2,
  },
});
