/** `source` is a data address: pages with an origin of their own may load no file of the app. */
export type PageFont = { weight: string; source: string };

/** The app's typeface for the pages that it shows in web views, where the system doesn't have it. */
export type ReadPageFonts = () => Promise<PageFont[]>;
