export type IncomingLinks = {
  /** The address that opened the app, if one did. */
  getLaunchLink: () => Promise<string | null>;
  /** Calls the listener with each address that reaches the running app; gives the way to stop. */
  onIncomingLink: (listener: (url: string) => void) => () => void;
};
