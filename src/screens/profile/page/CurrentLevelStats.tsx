import { useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import type { SheetHandle } from '@/components/sheets/useModalHandle';
import type { GamificationStats } from '@/data/session/records';
import { GamificationLevelBadge } from '@/screens/leaderboard/GamificationLevelBadge';
import { HowGamificationWorksBottomSheet } from '@/screens/leaderboard/HowGamificationWorksBottomSheet';

type CurrentLevelStatsProps = ViewProps & { gamificationStats?: GamificationStats | null };

/** A member's level, which explains itself when pressed. */
export function CurrentLevelStats({ gamificationStats, ...viewProps }: CurrentLevelStatsProps) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <View {...viewProps}>
      <GamificationLevelBadge
        gamificationStats={gamificationStats}
        onPress={() => sheet.current?.present()}
      />
      <HowGamificationWorksBottomSheet ref={sheet} />
    </View>
  );
}
