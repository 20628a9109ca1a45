import type { RichTextBody } from '@/data/richText/records';

/** A room of a chat space, of a direct or group conversation, of a lesson or with an agent. */
export type ChatRoom = {
  id: number;
  uuid: string;
  chat_room_name: string;
  chat_room_description?: string | null;
  /** More than two make a group. */
  chat_room_participants_count: number;
  /** The signed-in member's own place in the room. */
  current_participant?: ChatRoomParticipant | null;
  other_participants_preview: ChatRoomParticipant[];
  pinned_message?: ChatRoomMessage | null;
  pinned_at?: string | null;
  last_message?: ChatRoomMessage | null;
  unread_messages_count: number;
  has_unread_messages_for_member?: boolean;
  /** Set on chats with an agent, as are the two below. */
  community_bot_profile?: CommunityBotProfile | null;
  ai_snoozed?: boolean;
  conversation_status?: AgentConversationStatus;
};

/** One member's place in a room; also a message's sender. */
export type ChatRoomParticipant = {
  /** Not the member's id. */
  id: number;
  community_member_id: number;
  user_public_uid: string;
  name: string;
  avatar_url?: string | null;
  headline?: string | null;
  bio?: RichTextBody | null;
  status?: string | null;
  muted?: boolean;
  admin?: boolean;
  moderator?: boolean;
  can_send_message_in_room?: boolean;
};

export type ChatRoomMessage = {
  id: number;
  /** Given at creation; matches a local placeholder with the stored message. */
  creation_uuid?: string;
  chat_room_id: number;
  chat_room_uuid: string;
  chat_room_participant_id: number;
  /** Set on thread replies. */
  parent_message_id?: number | null;
  chat_thread_id?: number | null;
  rich_text_body?: RichTextBody | null;
  /** Plain text, drawn only without `rich_text_body`. */
  body?: string | null;
  plain_text_body?: string | null;
  sender: ChatRoomParticipant;
  reactions: ChatMessageReaction[];
  replies_count: number;
  thread_participants_preview?: ChatRoomParticipant[];
  thread_participant_avatar_urls?: string[];
  total_thread_participants_count?: number;
  /** On a thread reply that arrives live: the new `replies_count` of its parent. */
  chat_thread_replies_count?: number;
  sent_at: string;
  created_at: string;
  updated_at?: string;
  edited_at?: string | null;
  deleted_at?: string | null;
  bookmark_id?: number | null;
  embedded?: boolean;
};

export type ChatMessageReaction = {
  emoji: string;
  count: number;
  community_member_ids: number[];
};

/** Stands in the list from the moment of sending until the server's message replaces it. */
export type PendingChatMessage = Pick<
  ChatRoomMessage,
  'sent_at' | 'sender' | 'reactions' | 'replies_count' | 'rich_text_body'
> & {
  /** "pending-" and the time in milliseconds; after the send the message's `creation_uuid`. */
  id: string;
  thread_participants_preview: ChatRoomParticipant[];
  parent_message_id?: number;
};

export type CommunityBotProfile = {
  id: number;
  name: string;
  avatar_url?: string | null;
  /** A chat whose agent is off takes no new messages. */
  enabled: boolean;
  headline?: string | null;
  bio?: RichTextBody | null;
};

export type AgentConversationStatus = 'normal' | 'tooLong' | 'gettingTooLong';

/** A room of the community inbox whose `community_bot_profile` is set. */
export type AgentChat = ChatRoom & { community_bot_profile: CommunityBotProfile };

type AgentChatAuthor = { name: string; avatar_url?: string | null };

export type AgentChatMessage = {
  id: number;
  body: RichTextBody;
  /** The author: a member or the agent. */
  community_member?: AgentChatAuthor | null;
  community_bot_profile?: AgentChatAuthor | null;
  /** The documents that an answer draws on. */
  sources?: { title: string; url: string }[];
  sent_at?: string;
  created_at: string;
};

/** An entry of the thread list. */
export type ChatThread = {
  id: number;
  parent_message: ChatRoomMessage;
  chat_room: {
    name: string;
    embedded_space?: {
      emoji?: string | null;
      custom_emoji_url?: string | null;
      custom_emoji_dark_url?: string | null;
    } | null;
    lesson?: { name: string } | null;
  };
  /** A preview. */
  replies: ChatRoomMessage[];
};
