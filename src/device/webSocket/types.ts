type SocketAddress = {
  url: string;
  /** Web origin that the platform expects in the handshake. */
  origin: string;
  /** The session token. */
  token: string;
};

/** Opens a websocket that is signed in from its handshake on. */
export type OpenWebSocket = (address: SocketAddress) => WebSocket;
