import { useMutationState, type Mutation } from '@tanstack/react-query';

import type { Outgoing } from '@/data/drafts/records';
import { isSameBody } from '@/data/richText/isSameBody';
import type { TipTapDoc } from '@/data/richText/records';

import { toMessageId, type MessageListId } from './messageKeys';
import type { ChatRoomMessage, ChatRoomParticipant, PendingChatMessage } from './records';

/** A message on its way to the platform. It lives in its request, which no refetch can touch. */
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
 * For each stored message whose own request was answered, the id of its placeholder. Kept while the
 * app runs: they are no more than a member writes by hand.
 */
const answered = new Map<number | string, string>();
export const noteAnswered = (id: number, { placeholder }: Sending) =>
  answered.set(id, placeholder.id);

/**
 * Finds the stored forms of messages that are still being sent: a message can be in the list before
 * its request is answered, or the answer never comes. Nothing but the text tells which one it is.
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

type Listed = Pick<ChatRoomMessage | PendingChatMessage, 'id'>;

/**
 * Names the row of a message, which stays the same from the sending on: a finger may be on it while
 * the stored form takes the placeholder's place.
 */
export function getMessageKey(
  { id }: Listed,
  sendings: readonly Sending[],
  stored: readonly (Listed | undefined)[],
): string {
  const sending = sendings[stored.findIndex((message) => message?.id === id)];
  return sending?.placeholder.id ?? answered.get(id) ?? String(id);
}
