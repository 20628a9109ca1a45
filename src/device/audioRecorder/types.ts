/** A recording that runs. */
export type Recording = {
  /** So far, in milliseconds; 0 once it has stopped. */
  getDuration: () => number;
  /** Lets go of the microphone. Gives the file's address, or none when nothing could be kept. */
  stop: () => Promise<string | undefined>;
};

/** Fails when the microphone may not be used, or another app holds it. */
export type StartRecording = () => Promise<Recording>;
