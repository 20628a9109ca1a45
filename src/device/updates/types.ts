export type UpdateState = {
  isUpdateAvailable: boolean;
  lastCheckForUpdateTimeSinceRestart: Date | undefined;
};

/** The code that runs now; a phone knows it from the update's manifest. */
export type RunningUpdate = {
  channel: string | null;
  runtimeVersion: string | null;
  updateId: string | null;
  createdAt: Date | null;
  isEmbedded: boolean;
  /** Console data of the update: the group it was published in, and who owns it. */
  group: string | undefined;
  owner: string | undefined;
  slug: string | undefined;
};

export type Updates = {
  runningUpdate: RunningUpdate;
  useUpdateState: () => UpdateState;
  /** Whether there is newer code than that which runs. */
  checkForUpdate: () => Promise<boolean>;
  fetchUpdate: () => Promise<void>;
  /** Starts the app's code again, on the fetched update when there is one. */
  reloadApp: () => Promise<void>;
};
