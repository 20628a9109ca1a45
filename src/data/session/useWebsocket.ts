import { useEffect, useEffectEvent } from 'react';

import {
  getChannelIdentifier,
  type ChannelIdentifier,
  type TypingPayload,
} from '@/api/live/frames';
import { listen, sendTyping } from '@/api/live/listen';
import type { QueryKey } from '@/api/query/queryKey';

import { useCommunityMemberContext } from './CommunityMemberContext';
import { readSocketEvent, type SocketEvent } from './socketEvents';

type Options = {
  channel?: string;
  /** Replaces the identifier that `channel` and the current member make. */
  identifier?: ChannelIdentifier;
  /** Called with each event; it may change at each drawing without renewing the subscription. */
  onMessageReceived: (event: SocketEvent) => void;
  /** Keys of the cached lists that the events keep current: fetched once after the line was cut. */
  feeds?: readonly QueryKey[];
  /** Called once the platform has begun to report. */
  onSubscribed?: () => void;
  /** Called when events may have been missed, before anything is fetched. */
  onGap?: () => void;
};

/**
 * Subscribes to one channel while the component is mounted. Components with the same subscription
 * share a socket, which opens again by itself.
 */
export function useWebsocket({
  channel = '',
  identifier,
  onMessageReceived,
  feeds = [],
  onSubscribed,
  onGap,
}: Options) {
  const memberId = useCommunityMemberContext().currentCommunityMember?.id;
  const subscription =
    memberId && (identifier || (channel && getChannelIdentifier(channel, memberId)));
  const handleEvent = useEffectEvent(onMessageReceived);
  const getFeeds = useEffectEvent(() => feeds);
  const handleStart = useEffectEvent(() => onSubscribed?.());
  const handleGap = useEffectEvent(() => onGap?.());

  useEffect(() => {
    if (!subscription) return;
    return listen(subscription, {
      onMessage: (message) => handleEvent(readSocketEvent(message)),
      getFeeds: () => getFeeds(),
      onSubscribed: () => handleStart(),
      onGap: () => handleGap(),
    });
  }, [subscription]);

  return {
    /** Sends to the channel; fails while the line is cut. Null without a member. */
    ws: subscription
      ? { send: (payload: TypingPayload) => sendTyping(subscription, payload) }
      : null,
  };
}
