import { useEffect, useEffectEvent } from 'react';

import { useUserEngagementScoreContext } from '@/data/members/UserEngagementContext';
import { canRequestStoreReview, requestStoreReview } from '@/device/storeReview/storeReview';

const DELAY_MS = 3000;
const LEAST_SCORE = 20;

/** Asks members who take part a lot to rate the app, at most once a day. */
export function useRequestStoreReview() {
  const { userEngagementScore, shouldRequestReview, setLastTimeRequestedReview } =
    useUserEngagementScoreContext();

  const keepTime = useEffectEvent(setLastTimeRequestedReview);
  useEffect(() => {
    if (!shouldRequestReview || (userEngagementScore ?? 0) < LEAST_SCORE) return;
    const ask = async () => {
      try {
        if (!(await canRequestStoreReview())) return;
        await requestStoreReview();
      } catch (error) {
        console.warn('error requesting a review', error);
      }
      keepTime(Date.now());
    };
    const timer = setTimeout(() => void ask(), DELAY_MS);
    return () => clearTimeout(timer);
  }, [userEngagementScore, shouldRequestReview]);
}
