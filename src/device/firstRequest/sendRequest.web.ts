import type { RequestOptions, SendRequest } from './types';

type EarlyRequest = { url: string; headers: Record<string, string>; answer: Promise<Response> };

declare global {
  interface Window {
    earlyRequest?: EarlyRequest;
  }
}

let isFirst = true;

/**
 * A member's start waits for its first answer. So the page itself (`scripts/lib/finishPage.mjs`)
 * sends the first request of the last start, long before the app's code can.
 */
export const sendRequest: SendRequest = (url, options) => {
  const { Authorization, ...headers } = options.headers;
  if (!isFirst || !Authorization) return fetch(url, options);
  isFirst = false;
  // Without the token, which has its own place.
  localStorage.setItem('first-request', JSON.stringify({ url, headers }));

  const early = window.earlyRequest;
  if (!early || !isSame(early, url, options)) return fetch(url, options);
  const answer = early.answer.catch(() => fetch(url, options));
  return Promise.race([answer, untilAborted(options.signal)]);
};

const isSame = (early: EarlyRequest, url: string, { method, headers }: RequestOptions) =>
  method === undefined &&
  early.url === url &&
  Object.entries(headers).every(([name, value]) => early.headers[name] === value);

const untilAborted = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason));
  });
