/*
 * Hands each request to `fetch` unchanged, the first one included.
 */
import type { SendRequest } from './types';

export const sendRequest: SendRequest = (url, options) => fetch(url, options);
