import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { startRecording } from '@/device/audioRecorder/startRecording';
import type { Recording } from '@/device/audioRecorder/types';
import { deleteFile } from '@/device/files/files';
import { keepScreenAwake, letScreenSleep } from '@/device/keepAwake/keepAwake';

const REPORT_INTERVAL_MS = 250;

/** Records from the first drawing on. What runs when the component goes is thrown away. */
export function useRecording(onFailedStart: (error: unknown) => void) {
  const recording = useRef<Recording>(undefined);
  const [duration, setDuration] = useState(0);

  const fail = useEffectEvent(onFailedStart);
  useEffect(() => {
    let isGone = false;
    const take = (started: Recording) => {
      if (isGone) return void discard(started);
      recording.current = started;
      keepScreenAwake();
    };
    startRecording().then(take, (error) => isGone || fail(error));
    const reports = setInterval(
      () => setDuration(recording.current?.getDuration() ?? 0),
      REPORT_INTERVAL_MS,
    );
    return () => {
      isGone = true;
      clearInterval(reports);
      if (!recording.current) return;
      letScreenSleep();
      void discard(recording.current);
    };
  }, []);

  return {
    duration,
    /** Gives nothing while no recording runs; one that can't be stopped runs on. */
    async stop() {
      const running = recording.current;
      if (!running) return undefined;
      // A second press finds nothing to stop.
      recording.current = undefined;
      const finalDuration = running.getDuration();
      try {
        const uri = await running.stop();
        letScreenSleep();
        return { uri, duration: finalDuration };
      } catch (error) {
        recording.current = running;
        throw error;
      }
    },
  };
}

async function discard(recording: Recording) {
  const uri = await recording.stop().catch(() => undefined);
  if (uri) await deleteFile(uri);
}
