import type { StartRecording } from './types';

export const startRecording: StartRecording = async () => {
  const microphone = await navigator.mediaDevices.getUserMedia({ audio: true });
  const recorder = new MediaRecorder(microphone, { audioBitsPerSecond: 128_000 });
  // The recorder gives a single piece, at the end of the recording. Unplugging the microphone ends
  // it, too.
  const file = new Promise<Blob>((resolve) => {
    recorder.addEventListener('dataavailable', ({ data }) => resolve(data));
  });
  recorder.start();
  const startTime = Date.now();
  return {
    getDuration: () => (recorder.state === 'inactive' ? 0 : Date.now() - startTime),
    async stop() {
      if (recorder.state !== 'inactive') recorder.stop();
      microphone.getTracks().forEach((track) => track.stop());
      const sound = await file;
      return sound.size > 0 ? URL.createObjectURL(sound) : undefined;
    },
  };
};
