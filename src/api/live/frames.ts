import { parseAnswer } from '@/api/parseAnswer';

/** The JSON text that names a subscription. Every frame carries it byte for byte, blanks included. */
export type ChannelIdentifier = string;

export const getChannelIdentifier = (channel: string, memberId: number): ChannelIdentifier =>
  `{"channel":"${channel}","community_member_id": ${memberId}}`;

export const getRoomIdentifier = (chatRoomUuid: string): ChannelIdentifier =>
  // Links name rooms, too.
  `{"channel": "Chats::RoomChannel","chat_room_uuid": ${JSON.stringify(chatRoomUuid)}}`;

/** An outgoing frame, sent as JSON text. */
export type SocketFrame =
  | { command: 'subscribe'; identifier: ChannelIdentifier }
  /** `data` is the JSON text of a `TypingPayload`. */
  | { command: 'message'; identifier: ChannelIdentifier; data: string };

export type TypingPayload = {
  action: 'typing' | 'stop_typing';
  /** 0 without a community. */
  community_id: number;
  community_member_id?: number;
  chat_room_uuid: string;
  /** Only inside a thread. */
  parent_message_id?: number;
};

/** What the platform reports, unchecked but for the name of the event. */
export type LiveMessage = { event: string; [field: string]: unknown };

type IncomingFrame = { type?: unknown; message?: { event?: unknown } | null } | null;

type Frame = {
  isPing: boolean;
  isConfirmation: boolean;
  isRejection: boolean;
  message?: LiveMessage;
};

/** Pings and confirmations bring no message of an event. */
export function readFrame(data: unknown): Frame {
  const frame = parseAnswer<IncomingFrame>(typeof data === 'string' ? data : '{}', 'A live frame');
  const message = frame?.message;
  return {
    isPing: frame?.type === 'ping',
    isConfirmation: frame?.type === 'confirm_subscription',
    isRejection: frame?.type === 'reject_subscription',
    message: typeof message?.event === 'string' ? (message as LiveMessage) : undefined,
  };
}
