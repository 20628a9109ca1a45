import type { Space } from '@/data/spaces/records';

type Author = { name?: string | null; avatar_url?: string | null };
type Id = number | string;
type EmojiSource = Pick<Space, 'emoji' | 'custom_emoji_url' | 'custom_emoji_dark_url'>;

type Written = {
  body?: string | null;
  attachment_count?: number | null;
  author?: Author | null;
  created_at?: string | null;
};

export type BookmarkedPost = Written & {
  id: number;
  space?: { id?: number } | null;
  name?: string | null;
  /** Of image posts. */
  gallery?: { id: number; url: string }[] | null;
  hide_meta_info?: boolean;
};

export type BookmarkedEvent = {
  id: number;
  space?: { id?: number } | null;
  name?: string | null;
  starts_at?: string | null;
  ends_at?: string | null;
};

export type BookmarkedComment = Written & {
  id: number;
  /** Set on replies. */
  parent_comment_id?: number | null;
  post_id: Id;
  space_id: Id;
  post_name?: string | null;
};

export type BookmarkedLesson = {
  id: Id;
  name?: string | null;
  section_name?: string | null;
  space?: (EmojiSource & { id: Id; name?: string | null }) | null;
};

export type BookmarkedMessage = Written & {
  chat_room_uuid: string;
  chat_room_name?: string | null;
  /** Set on replies in a thread. */
  parent_message_id?: number | null;
  /** The chat space that the room belongs to. */
  space?: (EmojiSource & { id: number }) | null;
};

type BookmarkOf<Type, BookmarkedRecord> = {
  id: number;
  bookmark_type: Type;
  record_id: number;
  /** The record is gone; nothing is left of it. */
  is_deleted: boolean;
  bookmark_record: BookmarkedRecord;
  community_member_id: number;
};

export type Bookmark =
  | BookmarkOf<'post', BookmarkedPost>
  | BookmarkOf<'event', BookmarkedEvent>
  | BookmarkOf<'comment', BookmarkedComment>
  | BookmarkOf<'lesson', BookmarkedLesson>
  | BookmarkOf<'message', BookmarkedMessage>;
