import { useEffect, useRef, useState } from 'react';

import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { SocketEvent } from '@/data/session/socketEvents';

/** Time-out of a name, in case the notice that somebody has stopped got lost. */
const FORGET_AFTER_MS = 8000;

/**
 * The names of the other members who are typing in a room, or in the thread of a message, kept
 * current by the room's events.
 */
export function useTypingNames(parentMessageId?: number) {
  const ownName = useCommunityMemberContext().currentCommunityMember?.name;
  const [names, setNames] = useState<string[]>([]);
  const timers = useRef(new Map<string, ReturnType<typeof setTimeout>>());

  useEffect(() => {
    const running = timers.current;
    return () => running.forEach(clearTimeout);
  }, []);

  const drop = (name: string) => {
    if (!timers.current.has(name)) return;
    clearTimeout(timers.current.get(name));
    timers.current.delete(name);
    setNames((others) => others.filter((other) => other !== name));
  };

  const handleTypingEvent = ({ event, json_message, ...typing }: SocketEvent) => {
    const { parent_message_id: thread } = typing;
    if (thread !== undefined && (thread || undefined) !== parentMessageId) return;
    // Their message has arrived; the notice that they have stopped comes later.
    if (event === 'newMessage' && json_message) drop(json_message.sender.name);
    const name = typing.chat_room_participant_name;
    if (name === undefined || name === ownName) return;
    if (event === 'stopTyping') drop(name);
    if (event !== 'typing') return;
    clearTimeout(timers.current.get(name));
    timers.current.set(
      name,
      setTimeout(() => drop(name), FORGET_AFTER_MS),
    );
    setNames((others) => (others.includes(name) ? others : [...others, name]));
  };

  return { names, handleTypingEvent };
}
