import { getDocument, GlobalWorkerOptions } from 'pdfjs-dist/legacy/build/pdf.mjs';
// oxlint-disable-next-line import/default -- the build packs the file as text
import worker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs' with { type: 'text' };

// The library reads documents on a thread of its own, whose script comes with the app.
GlobalWorkerOptions.workerSrc = URL.createObjectURL(
  new Blob([worker], { type: 'text/javascript' }),
);

/** Large: import this file only when a document is shown. */
export const openPdf = (uri: string) => getDocument({ url: uri });
