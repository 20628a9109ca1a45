export type LinkOpener = {
  /** Opens the address in this app, in another one or in the browser; fails when none takes it. */
  openLink: (url: string) => Promise<unknown>;
  /** Opens a web address in a browser, even one that the system would hand back to this app. */
  openInBrowser: (url: string) => Promise<unknown>;
};
