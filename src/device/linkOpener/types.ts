export type LinkOpener = {
  /** Whether this app, another one or the browser takes the address. */
  canOpenLink: (url: string) => Promise<boolean>;
  openLink: (url: string) => Promise<unknown>;
  /** Opens a web address in a browser, even one that the system would hand back to this app. */
  openInBrowser: (url: string) => Promise<unknown>;
};
