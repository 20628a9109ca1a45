import { createContext, useContext, type ReactNode } from 'react';

import { type SetValue, usePersistentState } from '@/api/usePersistentState';

export const UserEngagementPointsPerAction = {
  CreatingAPost: 20,
  CreatingAComment: 10,
  CreatingADM: 5,
  LikingAPost: 5,
  FollowingAPost: 5,
  LikingAComment: 2,
} as const;

const TIME_BETWEEN_REVIEW_REQUESTS_MS = 24 * 60 * 60 * 1000;

type UserEngagementContextValue = {
  /** Null before the first points. */
  userEngagementScore: number | null;
  setUserEngagementScore: SetValue<number | null>;
  shouldRequestReview: boolean;
  /** Milliseconds since the epoch. */
  setLastTimeRequestedReview: (time: number) => void;
};

const isReviewDue = (lastRequest: number | null) =>
  lastRequest === null || Date.now() - lastRequest >= TIME_BETWEEN_REVIEW_REQUESTS_MS;

const UserEngagementContext = createContext({} as UserEngagementContextValue);

export const useUserEngagementScoreContext = () => useContext(UserEngagementContext);

export function UserEngagementProvider({ children }: { children: ReactNode }) {
  // `isReviewDue` reads the clock: memoised, it would never become true.
  'use no memo';
  const [userEngagementScore, setUserEngagementScore] = usePersistentState<number | null>(
    'user-engagement',
    null,
  );
  const [lastRequest, setLastTimeRequestedReview] = usePersistentState<number | null>(
    'last-time-requested-review',
    null,
  );
  const shouldRequestReview = isReviewDue(lastRequest);
  return (
    <UserEngagementContext
      value={{
        userEngagementScore,
        setUserEngagementScore,
        shouldRequestReview,
        setLastTimeRequestedReview,
      }}
    >
      {children}
    </UserEngagementContext>
  );
}

/** Adds to the score; it decides when the member is asked for a review of the app. */
export function useEngagementPoints() {
  const { setUserEngagementScore } = useUserEngagementScoreContext();
  return (points: number) => setUserEngagementScore((score) => (score ?? 0) + points);
}
