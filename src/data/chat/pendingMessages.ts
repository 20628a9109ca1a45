import { convertHtmlToShownContent } from '@/data/richText/convertHtmlToTipTapContent';
import { isSameBody } from '@/data/richText/isSameBody';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { getChatPlace } from '@/data/writing/places';
import type { Outgoing } from '@/data/writing/records';
import { isNewer } from '@/data/writing/sendOnce';
import { useDraft } from '@/data/writing/store';

import { useGetChatRoomDetails } from './messageQueries';
import type { ChatRoom, ChatRoomMessage, ChatRoomParticipant, PendingChatMessage } from './records';

/** What was sent, and how it shows in the list until the platform has it. */
export type Sending = { placeholder: PendingChatMessage; outgoing: Outgoing };

const PREFIX = 'pending-';

const getPendingId = ({ key }: Outgoing) => PREFIX + key;

export const isBeingSent = ({ id }: { id: number | string }) => String(id).startsWith(PREFIX);

export const showPending =
  (sender: ChatRoomParticipant, parentMessageId?: number) =>
  (outgoing: Outgoing): Sending => ({
    outgoing,
    placeholder: {
      id: getPendingId(outgoing),
      sent_at: new Date(outgoing.since ?? 0).toUTCString(),
      sender,
      reactions: [],
      replies_count: 0,
      thread_participants_preview: [],
      rich_text_body: { body: convertHtmlToShownContent(outgoing.text) },
      parent_message_id: parentMessageId,
    },
  });

/** In a chat with an agent the room has a profile in place of the member. */
export const getSender = (room: ChatRoom | undefined) =>
  (room?.community_bot_profile as ChatRoomParticipant | null | undefined) ??
  room?.current_participant;

type Place = { chatRoomUuid: string; parentMessageId?: number };

/** The member's messages that a room or thread hasn't received yet, in the order of the sending. */
export function usePendingMessages({ chatRoomUuid, parentMessageId }: Place): Sending[] {
  const { currentCommunityMember: member } = useCommunityMemberContext();
  const { data: room } = useGetChatRoomDetails({ chatRoomUuid, isEnabled: false });
  const outbox = useDraft(getChatPlace(chatRoomUuid, parentMessageId), (draft) => draft.outbox);
  const sender = getSender(room) ?? {
    id: 0,
    community_member_id: member?.id ?? 0,
    user_public_uid: member?.public_uid ?? '',
    name: member?.name ?? '',
    avatar_url: member?.avatar_url,
  };
  return (outbox ?? [])
    .filter(({ state, edits }) => state === 'sending' && !edits)
    .map(showPending(sender, parentMessageId));
}

/**
 * Placeholder ids by the ids of the stored messages that took their place. Never emptied: there are
 * no more than the member writes in one run of the app.
 */
const answered = new Map<number | string, string>();
export const noteAnswered = (id: number, outgoing: Outgoing) =>
  answered.set(id, getPendingId(outgoing));

/**
 * Dedupes messages that are still being sent: live events may bring one into the list before its
 * request is answered, or that answer may get lost. Only the text tells that it is the same.
 */
export function findStored(
  sendings: readonly Sending[],
  messages: readonly ChatRoomMessage[],
): (ChatRoomMessage | undefined)[] {
  const taken = new Set<number>();
  return sendings.map(({ placeholder, outgoing }) => {
    const stored = messages.find((message) =>
      answered.has(message.id)
        ? answered.get(message.id) === placeholder.id
        : !taken.has(message.id) &&
          message.sender?.community_member_id === placeholder.sender.community_member_id &&
          isNewer(outgoing, message) &&
          isSameBody(message.rich_text_body, outgoing),
    );
    if (stored) taken.add(stored.id);
    return stored;
  });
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
