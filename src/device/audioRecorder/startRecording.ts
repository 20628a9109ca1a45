import { AudioModule, RecordingPresets, setAudioModeAsync } from 'expo-audio';

import type { StartRecording } from './types';

const { sampleRate, numberOfChannels, bitRate } = RecordingPresets.HIGH_QUALITY!;

const format = {
  sampleRate,
  numberOfChannels,
  bitRate,
  extension: '.mp4',
  outputFormat: 'mpeg4',
  audioEncoder: 'aac',
} as const;

export const startRecording: StartRecording = async () => {
  await setAudioModeAsync({ playsInSilentMode: true, allowsRecording: true });
  const recorder = new AudioModule.AudioRecorder(format);
  try {
    await recorder.prepareToRecordAsync();
    recorder.record();
  } catch (error) {
    recorder.release();
    throw error;
  }
  return {
    getDuration: () => recorder.getStatus().durationMillis,
    async stop() {
      // The library's types leave the result out. It has no address when the recording failed, as
      // after an instant.
      const end = (await recorder.stop()) as { url?: string | null } | undefined;
      recorder.release();
      return end?.url ?? undefined;
    },
  };
};
