/**
 * Types the worker script's import as its text, not its exports.
 */
declare module 'pdfjs-dist/legacy/build/pdf.worker.min.mjs' {
  const text: string;
  export default text;
}
