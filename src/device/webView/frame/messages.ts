/** What the page in a frame hears through a port that it has handed to the page around it. */
export type ToFrame = { script: string } | HtmlPage;

export type HtmlPage = {
  html: string;
  /** Relative links start from here. */
  baseUrl: string;
  /** Runs in the document before anything of its own, each time that it loads. */
  script: string;
  /** Runs after that, and whenever it changes. */
  update: string;
};

export type FromFrame =
  /** Only the page around the frame says so. */
  | { type: 'ready' }
  /** Said with `ReactNativeWebView.postMessage`. */
  | { type: 'text'; text: string }
  /** The member has tapped a link, or a script leads somewhere after a tap. */
  | { type: 'link'; url: string; isTapped: boolean }
  | { type: 'player'; index: number; src: string };
