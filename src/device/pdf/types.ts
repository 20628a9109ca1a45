import type { ReactElement } from 'react';

/** The pages of a document, as wide as the window. */
export type PdfViewProps = {
  uri: string;
  backgroundColor: string;
  /** Stands there until the document has loaded. */
  waiting: ReactElement;
  failure: ReactElement;
  onPressLink: (url: string) => void;
};
