import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useColorScheme } from 'react-native';

import { withOpacity } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { getLevelTheme } from '@/screens/leaderboard/getLevelTheme';

const TOP = { x: 0, y: 0 };
const BELOW_THE_SCREEN = { x: 0, y: 1.2 };

/** Lights the screen in the colour of the member's level. */
export function LevelGlow() {
  const theme = useTheme();
  const isDark = useColorScheme() === 'dark';
  const { currentCommunityMember } = useCommunityMemberContext();
  const level = currentCommunityMember?.gamification_stats?.current_level;
  const glow = getLevelTheme(Number(level ?? Number.NaN), theme).background;
  return (
    <LinearGradient
      colors={[glow, isDark ? withOpacity(glow, 0) : theme.background.primary]}
      start={TOP}
      end={BELOW_THE_SCREEN}
      style={StyleSheet.absoluteFill}
    />
  );
}
