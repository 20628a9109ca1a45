import type { OpenWebSocket } from './types';

/** React Native's websocket takes the headers of the handshake as a third argument. */
type WebSocketWithHeaders = new (
  url: string,
  protocols: undefined,
  options: { headers: Record<string, string> },
) => WebSocket;

export const openWebSocket: OpenWebSocket = ({ url, origin, token }) =>
  new (WebSocket as unknown as WebSocketWithHeaders)(url, undefined, {
    headers: { Origin: origin, Authorization: `Token ${token}` },
  });
