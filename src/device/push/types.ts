/** What a notification carries; `data` is the platform's payload. */
export type PushContent = {
  title?: string | null;
  body?: string | null;
  data?: Record<string, unknown>;
};

/** A tapped notification. */
export type PushResponse = { id: string; content: PushContent };

export type Push = {
  /** False on an emulator, which has no push service. */
  isPushAvailable: boolean;
  /** Creates or updates the channel "default", through which the system shows notifications. */
  preparePushChannel: () => Promise<unknown>;
  hasPushPermission: () => Promise<boolean>;
  requestPushPermission: () => Promise<boolean>;
  /** The push service's own token for this device and its kind. */
  getPushToken: () => Promise<{ data: string; type: string }>;
  /** From now on notifications show while the app is in front: without sound, the badge left alone. */
  showPushInForeground: () => void;
  /** The notification tapped last, also when the tap started the app. */
  getLastPushResponse: () => Promise<PushResponse | null>;
  /** Takes back the notifications in view and the memory of the last tap. */
  forgetPushes: () => Promise<void>;
  /**
   * Takes back the token: nothing arrives any more, whatever the platform goes on sending. Fails
   * without a network.
   */
  endPushes: () => Promise<void>;
  /** Calls the listener at each tap; gives the way to stop. */
  onPushTap: (listener: (response: PushResponse) => void) => () => void;
};
