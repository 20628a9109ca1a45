import { useMutationState, type Mutation } from '@tanstack/react-query';

import { isSameBody } from '@/data/richText/isSameBody';
import type { TipTapDoc } from '@/data/richText/records';
import type { Outgoing } from '@/data/writing/records';

import { toMessageId, type MessageListId } from './messageKeys';
import type { ChatRoomMessage, ChatRoomParticipant, PendingChatMessage } from './records';

/** An optimistic message, kept in its mutation's variables, where no refetch overwrites it. */
export type Sending = {
  placeholder: PendingChatMessage;
  outgoing: Outgoing;
  /** The newest message that the list held before; absent when that wasn't known. */
  lastId?: number;
};

type NewMessage = {
  body: TipTapDoc;
  sender: ChatRoomParticipant;
  parentMessageId?: number;
};

const PREFIX = 'pending-';

export const isBeingSent = ({ id }: { id: number | string }) => String(id).startsWith(PREFIX);

let lastTime = 0;

export function generatePendingMessage({
  body,
  sender,
  parentMessageId,
}: NewMessage): PendingChatMessage {
  // Two messages that are sent within a millisecond still get different ids.
  lastTime = Math.max(Date.now(), lastTime + 1);
  return {
    id: PREFIX + lastTime,
    sent_at: new Date(lastTime).toUTCString(),
    sender,
    reactions: [],
    replies_count: 0,
    thread_participants_preview: [],
    rich_text_body: { body },
    parent_message_id: parentMessageId,
  };
}

type List = Omit<MessageListId, 'messageId'>;

export const getSendingKey = ({ communityId, chatRoomUuid, parentMessageId }: List) => [
  'send-chat-message',
  communityId,
  chatRoomUuid,
  toMessageId(parentMessageId),
];

export const getSendingPlace = (list: List) => JSON.stringify(getSendingKey(list));

/** The member's messages that a room or thread hasn't received yet, in the order of the sending. */
export const usePendingMessages = (list: List) =>
  useMutationState({
    filters: { mutationKey: getSendingKey(list), exact: true, status: 'pending' },
    select: (mutation: Mutation<unknown, Error, Sending>) => mutation.state.variables!,
  });

/**
 * Placeholder ids by the ids of the stored messages that took their place. Never emptied: there are
 * no more than the member writes in one run of the app.
 */
const answered = new Map<number | string, string>();
export const noteAnswered = (id: number, { placeholder }: Sending) =>
  answered.set(id, placeholder.id);

/**
 * Dedupes messages that are still being sent: live events may bring one into the list before its
 * request is answered, or that answer may get lost. Only the text tells that it is the same.
 */
export function findStored(
  sendings: readonly Sending[],
  messages: readonly ChatRoomMessage[],
): (ChatRoomMessage | undefined)[] {
  const taken = new Set<number>();
  return sendings.map(({ placeholder, outgoing, lastId = Infinity }) => {
    const stored = messages.find(({ id, sender, rich_text_body }) =>
      answered.has(id)
        ? answered.get(id) === placeholder.id
        : id > lastId &&
          !taken.has(id) &&
          sender?.community_member_id === placeholder.sender.community_member_id &&
          isSameBody(rich_text_body, outgoing),
    );
    if (stored) taken.add(stored.id);
    return stored;
  });
}

const MOMENT_MS = 1500;

/** Whether the member's own message stands where the long text stood in the field a moment ago. */
export function wasJustSent({ id }: Listed) {
  const key = answered.get(id) ?? String(id);
  return key.startsWith(PREFIX) && Date.now() - Number(key.slice(PREFIX.length)) < MOMENT_MS;
}

type Listed = Pick<ChatRoomMessage | PendingChatMessage, 'id'>;

/**
 * The React key of a message's row. It stays the same when the stored message replaces the
 * placeholder, so that a press on the row isn't interrupted.
 */
export function getMessageKey(
  { id }: Listed,
  sendings: readonly Sending[],
  stored: readonly (Listed | undefined)[],
): string {
  const sending = sendings[stored.findIndex((message) => message?.id === id)];
  return sending?.placeholder.id ?? answered.get(id) ?? String(id);
}
