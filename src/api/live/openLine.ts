import { focusManager, onlineManager } from '@tanstack/react-query';

import { AUTH_TOKEN_STORAGE_KEY, getStorageData } from '@/api/storage';
import BaseUrls from '@/config/baseUrls';
import { openWebSocket } from '@/device/webSocket/openWebSocket';

import {
  readFrame,
  type ChannelIdentifier,
  type LiveMessage,
  type SocketFrame,
  type TypingPayload,
} from './frames';

type Callbacks = {
  onMessage: (message: LiveMessage) => void;
  /** The subscription is confirmed; after a gap, events may have been missed. */
  onOpen: (hadGap: boolean) => void;
};

/** Exponential backoff: the first wait before a retry, which doubles with each further failure. */
const SHORT_WAIT = 1000;
const LONGEST_WAIT = 30_000;
/** A platform that pings does so more often, so a line that was silent for longer is dead. */
const LONGEST_SILENCE = 15_000;

/** Keeps one subscription open until it is closed, and opens a new socket whenever one fails. */
export function openLine(identifier: ChannelIdentifier, { onMessage, onOpen }: Callbacks) {
  let socket: WebSocket | undefined;
  /** The number of the current socket. Events of earlier ones are ignored. */
  let turn = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let failures = 0;
  let hasGap = false;
  let lastHeard = 0;
  let hasPings = false;

  const send = (frame: SocketFrame) => {
    if (!socket || socket.readyState !== socket.OPEN) throw new Error('The line is not open');
    socket.send(JSON.stringify(frame));
  };

  async function open() {
    const mine = ++turn;
    socket?.close();
    lastHeard = Date.now();
    const token = await getStorageData<string>(AUTH_TOKEN_STORAGE_KEY).catch(() => null);
    if (mine !== turn || !token) return;

    const { socketHostPath: url, socketOrigin: origin } = BaseUrls;
    const opened = openWebSocket({ url, origin, token });
    socket = opened;
    opened.onopen = () => {
      // A phone can't close a socket that still connects: it opens later, and stays.
      if (mine !== turn) return opened.close();
      try {
        send({ command: 'subscribe', identifier });
      } catch (error) {
        console.warn('websocket error:', error);
      }
    };
    opened.onmessage = ({ data }) => {
      if (mine === turn) receive(data);
    };
    // The events themselves may hold the handshake with its token.
    opened.onerror = (event) => console.warn('err', (event as Partial<ErrorEvent>).message);
    opened.onclose = ({ code, reason }) => {
      console.warn('ssws closed', code, reason);
      if (mine === turn) openSoon();
    };
  }

  function receive(data: unknown) {
    lastHeard = Date.now();
    try {
      const { isPing, isConfirmation, isRejection, message } = readFrame(data);
      hasPings ||= isPing;
      if (message) onMessage(message);
      // Tries again: the member may get access meanwhile, as by joining the space.
      if (isRejection) socket?.close();
      if (!isConfirmation) return;
      failures = 0;
      onOpen(hasGap);
      hasGap = false;
    } catch (error) {
      console.error('Error processing WebSocket message:', error);
    }
  }

  /** Reconnects after a random wait (jitter): an outage ends for all members at once. */
  function openSoon() {
    hasGap = true;
    lastHeard = 0;
    clearTimeout(timer);
    timer = setTimeout(open, Math.random() * Math.min(SHORT_WAIT * 2 ** failures, LONGEST_WAIT));
    failures += 1;
  }

  // A socket may die without closing, as when a phone changes its network.
  const watch = setInterval(() => {
    if (socket && hasPings && lastHeard && Date.now() - lastHeard > LONGEST_SILENCE) openSoon();
  }, LONGEST_SILENCE);

  /** Reconnects at once, when it was this device that was away. */
  function openAnew() {
    failures = 0;
    hasGap = true;
    clearTimeout(timer);
    void open();
  }

  // A phone doesn't report that it has cut a socket, in the background or without a network.
  const stopListening = [
    focusManager.subscribe((isInFront) => {
      if (isInFront && Date.now() - lastHeard > LONGEST_SILENCE) openAnew();
    }),
    onlineManager.subscribe((isOnline) => {
      if (isOnline) openAnew();
    }),
  ];
  void open();

  return {
    isOpen: () => socket !== undefined && socket.readyState === socket.OPEN,
    /** Fails while the line is not open. */
    send: (payload: TypingPayload) =>
      send({ command: 'message', identifier, data: JSON.stringify(payload) }),
    close() {
      turn += 1;
      clearTimeout(timer);
      clearInterval(watch);
      for (const stop of stopListening) stop();
      socket?.close();
    },
  };
}
