import type { Author } from '@/data/posts/records';
import type { RichTextBody, TrixBody } from '@/data/richText/records';

/** A comment on a post or, with `parent_comment_id`, a reply to a comment. */
export type Comment = {
  id: number;
  parent_comment_id?: number | null;
  post_id: number;
  space_id: number;
  community_member_id: number;
  author: Author;
  created_at: string;
  /** Absent on comments of the legacy editor, which have `body`. */
  tiptap_body?: RichTextBody | null;
  body?: TrixBody | null;
  is_liked?: boolean;
  user_likes_count?: number;
  /** The loaded replies; the server may hold more, `replies_count`. */
  replies?: Comment[];
  replies_count?: number;
  bookmark_id?: number | null;
  show_url?: string;
  unresolved_flagged_reports_count?: number;
  post_name?: string | null;
};
