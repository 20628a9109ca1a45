/**
 * Narrows the options of `fetch`: headers are a plain object that can be compared by name, and a
 * signal is required.
 */
export type RequestOptions = RequestInit & {
  headers: Record<string, string>;
  signal: AbortSignal;
};

/** As `fetch`. */
export type SendRequest = (url: string, options: RequestOptions) => Promise<Response>;
