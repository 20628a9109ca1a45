export type Advertising = {
  /** Whether the member may be told apart by advertisers; asks them where the system wants that. */
  requestTrackingPermission: () => Promise<boolean>;
  /** Does nothing in a build without an account for it. */
  switchAdvertising: (choice: { isOn: boolean; mayTrack: boolean }) => Promise<void>;
};
