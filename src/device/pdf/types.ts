import type { ReactElement } from 'react';

/** The pages of a document, as wide as the window. */
export type PdfViewProps = {
  uri: string;
  /** Asks the server again, whatever copy the device has kept. */
  isFresh: boolean;
  backgroundColor: string;
  /** Stands there until the document has loaded. */
  waiting: ReactElement;
  failure: ReactElement;
  onPressLink: (url: string) => void;
};
