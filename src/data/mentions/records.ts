/** A member, or everyone in a chat, as the search behind "@" finds them. */
export type MentionSuggestion = {
  id: number | string;
  name: string;
  sgid: string;
  avatar_url?: string | null;
  user_id?: number | null;
  /** "group_chat" on the entry that notifies everyone. */
  mention_scope?: string | null;
};

/** A post, lesson, event or other item, as the search behind "#" finds them. */
export type EntitySuggestion = {
  id: number | string;
  name: string;
  sgid: string;
  /** "post", "lesson", "event" or another kind. */
  type: string;
};
