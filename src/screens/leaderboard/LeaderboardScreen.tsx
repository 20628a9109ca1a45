import { useState } from 'react';

import { useGetGamificationSettings, useGetLeaderboard } from '@/data/gamification/queries';
import { LeaderboardPeriod } from '@/data/gamification/records';
import { useGetCurrentCommunityMemberApi } from '@/data/session/queries';

import { LeaderboardScreenSkeleton } from './LeaderboardScreenSkeleton';
import { LeaderboardTemplate } from './LeaderboardTemplate';

/** The member's own level, and who has earned the most points lately. */
export function LeaderboardScreen() {
  const [period, setPeriod] = useState<LeaderboardPeriod>(LeaderboardPeriod.SEVEN_DAYS);
  const { data: currentMember } = useGetCurrentCommunityMemberApi({ enabled: true });
  const ranking = useGetLeaderboard(period);
  const settings = useGetGamificationSettings();
  const { leaderboard } = ranking;
  const { levels } = settings;

  const isLoading = ranking.isLoading || settings.isLoading;
  if (isLoading && !leaderboard && !levels) return <LeaderboardScreenSkeleton />;
  return (
    <LeaderboardTemplate
      currentMember={currentMember}
      levels={levels ?? []}
      leaderboard={leaderboard ?? []}
      isLoadingLeaderboard={ranking.isLoading}
      hasFailed={ranking.hasFailed}
      selectedPeriod={period}
      onChangePeriod={setPeriod}
      onRefetch={() => Promise.all([ranking.refetch(), settings.refetch()])}
    />
  );
}
