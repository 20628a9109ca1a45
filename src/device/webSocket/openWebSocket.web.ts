import type { OpenWebSocket } from './types';

/** A browser sends the page's own origin and lets nobody set a header: the address has the token. */
export const openWebSocket: OpenWebSocket = ({ url, token }) =>
  new WebSocket(`${url}?token=${encodeURIComponent(token)}`);
