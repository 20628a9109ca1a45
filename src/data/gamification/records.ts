/** The time whose points count. */
export const LeaderboardPeriod = {
  SEVEN_DAYS: '7_days',
  THIRTY_DAYS: '30_days',
  ALL_TIME: 'all_time',
} as const;

export type LeaderboardPeriod = (typeof LeaderboardPeriod)[keyof typeof LeaderboardPeriod];

export type LeaderboardEntry = {
  community_member_id: number;
  name: string;
  avatar_url?: string | null;
  headline?: string | null;
  /** Of the period. */
  total_points: number;
};

export type GamificationLevel = {
  id: number;
  level: number;
  name: string;
  points_required: number;
};

export type GamificationSettings = { levels?: GamificationLevel[] };
