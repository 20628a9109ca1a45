import type { OpenWebSocket } from './types';

/** A browser can't set headers of a websocket, so the address holds the token. */
export const openWebSocket: OpenWebSocket = ({ url, token }) =>
  new WebSocket(`${url}?token=${encodeURIComponent(token)}`);
