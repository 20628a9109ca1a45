import { asList } from '@/api/query/asList';
import { hasNoAnswer } from '@/api/query/noAnswer';
import { getGamificationSettingsUrl, getLeaderboardUrl } from '@/api/urls/members';
import { useCommunityQuery } from '@/data/session/useCommunityQuery';

import type { GamificationSettings, LeaderboardEntry, LeaderboardPeriod } from './records';

/** The community's most active members, the best first. */
export function useGetLeaderboard(period: LeaderboardPeriod) {
  const { data, ...query } = useCommunityQuery<LeaderboardEntry[]>(
    ['get-leaderboard', period],
    (communityId) => getLeaderboardUrl({ communityId, period }),
    { isAnswer: Array.isArray },
  );
  return {
    ...query,
    hasFailed: hasNoAnswer({ data, isError: query.isError }),
    leaderboard: data?.filter((entry) => entry.community_member_id),
  };
}

export function useGetGamificationSettings() {
  const { data, ...query } = useCommunityQuery<GamificationSettings>(
    ['get-gamification-settings'],
    (communityId) => getGamificationSettingsUrl({ communityId }),
  );
  const levels = data && asList(data.levels).filter(({ id }) => id);
  return { ...query, levels };
}
