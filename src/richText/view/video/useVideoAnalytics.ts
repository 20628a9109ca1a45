import { randomUUID } from 'expo-crypto';
import { useRef, useState } from 'react';

import { useAnalyticsApi } from '@/data/analytics/useAnalyticsApi';

import type { VideoProgress } from './videoPageMessage';

/** Playing this long, in seconds, counts as a view; short videos have a limit of their own. */
const VIEW_TIME = 30;
const SHORT_VIEW_TIME = 5;

const SEGMENTS = [25, 50, 75, 90];

/** Tells once each that a video is watched, and how far. */
export function useVideoAnalytics(signedId: string | undefined) {
  const { trackVideoView, trackVideoSegmentView } = useAnalyticsApi();
  const [videoViewId] = useState(randomUUID);
  const isViewSent = useRef(false);
  const sentSegments = useRef(new Set<number>());

  return ({ duration, currentTime, progress }: VideoProgress) => {
    if (!duration || !currentTime) return;
    const video = { videoViewId, signedId, videoDuration: duration };

    const viewTime = duration < VIEW_TIME ? SHORT_VIEW_TIME : VIEW_TIME;
    if (!isViewSent.current && currentTime >= viewTime) {
      isViewSent.current = true;
      trackVideoView(video);
    }

    const segment = Math.round(progress ?? 0);
    if (progress && SEGMENTS.includes(segment) && !sentSegments.current.has(segment)) {
      sentSegments.current.add(segment);
      trackVideoSegmentView({ ...video, progressPercent: progress, progressSeconds: currentTime });
    }
  };
}
