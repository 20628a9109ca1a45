import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';

import { startRecording } from '@/device/audioRecorder/startRecording';
import type { Recording } from '@/device/audioRecorder/types';
import { deleteFile } from '@/device/files/files';
import { keepScreenAwake, letScreenSleep } from '@/device/keepAwake/keepAwake';

const REPORT_INTERVAL_MS = 250;

type Ended = { uri: string | undefined; duration: number };

/** Records from the first drawing on. `onLeft` takes what runs when the component goes. */
export function useRecording(
  onFailedStart: (error: unknown) => void,
  onLeft: (recording: Ended) => void,
) {
  const recording = useRef<Recording>(undefined);
  const [isRunning, setIsRunning] = useState(false);
  const [duration, setDuration] = useState(0);

  const fail = useEffectEvent(onFailedStart);
  const leave = useEffectEvent(onLeft);
  useEffect(() => {
    let isGone = false;
    const take = (started: Recording) => {
      if (isGone) return void discard(started);
      recording.current = started;
      setIsRunning(true);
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
      void stop(recording).then((ended) => ended && leave(ended), warn);
    };
  }, []);

  return { isRunning, duration, stop: () => stop(recording) };
}

/** Gives nothing while no recording runs; one that can't be stopped runs on. */
async function stop(recording: RefObject<Recording | undefined>): Promise<Ended | undefined> {
  const running = recording.current;
  if (!running) return undefined;
  // A second press finds nothing to stop.
  recording.current = undefined;
  const duration = running.getDuration();
  try {
    const uri = await running.stop();
    letScreenSleep();
    return { uri, duration };
  } catch (error) {
    recording.current = running;
    throw error;
  }
}

const warn = (error: unknown) => console.warn('The recording could not be stopped:', error);

async function discard(recording: Recording) {
  const uri = await recording.stop().catch(() => undefined);
  if (uri) await deleteFile(uri);
}
