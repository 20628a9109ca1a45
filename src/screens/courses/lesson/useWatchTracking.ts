import { useEffect, useRef, useState } from 'react';

import type { CourseLesson } from '@/data/courses/records';
import {
  addWatchedParts,
  hasWatchedEnough,
  readWatchRecord,
  saveVideoTime,
  type WatchRecord,
} from '@/data/courses/watchRecord';
import type { VideoPageMessage } from '@/richText/view/video/videoPageMessage';

type WatchTracking = {
  lesson: CourseLesson;
  /** Whether the member has to watch the video to complete the lesson. */
  isEnforced: boolean;
  onWatchedToEnd: () => void;
};

/** Records how far the lesson's video was watched. Another lesson needs another component. */
export function useWatchTracking({ lesson, isEnforced, onWatchedToEnd }: WatchTracking) {
  const [record, setRecord] = useState<WatchRecord>();
  const [isWatched, setIsWatched] = useState(false);
  const hasEnded = useRef(false);

  useEffect(() => {
    void readWatchRecord(lesson.id).then((stored) => {
      setRecord(stored);
      setIsWatched(hasWatchedEnough(stored));
    });
  }, [lesson.id]);

  const handleMessage = (message: VideoPageMessage) => {
    if (!record) return;
    if (message.type === 'progress') {
      const { progress, currentTime } = message;
      hasEnded.current = false;
      if (currentTime === null) return;
      saveVideoTime(lesson.id, currentTime);
      if (isEnforced && progress !== null) {
        addWatchedParts(lesson.id, record, { progress, currentTime });
        setIsWatched(hasWatchedEnough(record));
      }
    }
    // Dedupes: the system's player reports the end again and again.
    if (message.type === 'ended' && !hasEnded.current) {
      hasEnded.current = true;
      saveVideoTime(lesson.id, 0);
      if (!isEnforced || hasWatchedEnough(record)) onWatchedToEnd();
    }
  };

  // A player keeps its first listener, so this one calls the latest.
  const latest = useRef(handleMessage);
  useEffect(() => {
    latest.current = handleMessage;
  });
  const [onMessage] = useState(() => (message: VideoPageMessage) => latest.current(message));

  return { startTime: record?.startTime, isWatched, onMessage };
}
