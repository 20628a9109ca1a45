import apiClient from '@/api/query/apiClient';
import type { QueryKey } from '@/api/query/queryKey';

import type { ChannelIdentifier, LiveMessage, TypingPayload } from './frames';
import { openLine } from './openLine';

type LiveListener = {
  onMessage: (message: LiveMessage) => void;
  /** Keys of the cached lists that the messages keep current. */
  getFeeds: () => readonly QueryKey[];
  /** The platform has begun to report: what happened before it did is in no message. */
  onSubscribed?: () => void;
  /** The line was cut. Called before the lists are fetched again, as hidden ones wait. */
  onGap?: () => void;
};

type SharedLine = { line: ReturnType<typeof openLine>; listeners: Set<LiveListener> };

const lines = new Map<ChannelIdentifier, SharedLine>();

/** Hears a subscription's messages; all who listen share its socket. Gives the way to stop. */
export function listen(identifier: ChannelIdentifier, listener: LiveListener): () => void {
  const shared = lines.get(identifier) ?? share(identifier);
  shared.listeners.add(listener);
  return () => {
    shared.listeners.delete(listener);
    if (shared.listeners.size > 0) return;
    lines.delete(identifier);
    shared.line.close();
  };
}

function share(identifier: ChannelIdentifier): SharedLine {
  const listeners = new Set<LiveListener>();
  const line = openLine(identifier, {
    onMessage(message) {
      for (const { onMessage } of listeners) {
        try {
          onMessage(message);
        } catch (error) {
          console.error('Error processing WebSocket message:', error);
        }
      }
    },
    onOpen(hadGap) {
      if (!hadGap) return listeners.forEach(({ onSubscribed }) => onSubscribed?.());
      listeners.forEach(({ onGap }) => onGap?.());
      const feeds = [...listeners].flatMap(({ getFeeds }) => getFeeds());
      // Dedupes the keys: two screens of one room name the same lists.
      const keys = new Map(feeds.map((key) => [JSON.stringify(key), key]));
      for (const key of keys.values()) apiClient.followEvent(key);
      // The phone may not have noticed the gap, in which requests have failed.
      apiClient.retryInSight();
    },
  });
  const shared = { line, listeners };
  lines.set(identifier, shared);
  return shared;
}

/** Whether the subscription's line is open, so that its events arrive. */
export const isHeard = (identifier: ChannelIdentifier) =>
  lines.get(identifier)?.line.isOpen() ?? false;

/** Fails while the subscription's line is not open. */
export function sendTyping(identifier: ChannelIdentifier, payload: TypingPayload) {
  const shared = lines.get(identifier);
  if (!shared) throw new Error('Nobody listens');
  shared.line.send(payload);
}
