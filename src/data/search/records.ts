import type { Space } from '@/data/spaces/records';

/** What the search screen has a tab for, in their order. */
export const advancedSearchTypes = [
  'posts',
  'comments',
  'lessons',
  'spaces',
  'events',
  'members',
] as const;

export type AdvancedSearchType = (typeof advancedSearchTypes)[number];

export type SearchOrder =
  | 'relevance'
  | 'latest'
  | 'oldest'
  | 'popular'
  | 'likes'
  | 'new_activity'
  | 'alphabetical';

export type AdvancedSearchFilter =
  | { type: 'member_tag_ids' | 'space_ids'; value: number }
  | { type: 'topic_ids'; value: number | '' }
  | { type: 'author_name'; value: string }
  | { type: 'status'; value: 'upcoming' | 'past' };

type Text = string | null;

type SpaceLook = Partial<
  Pick<
    Space,
    | 'emoji'
    | 'custom_emoji_url'
    | 'custom_emoji_dark_url'
    | 'policies'
    | 'show_lock_icon_for_non_members'
  >
>;
type InSpace = { space?: ({ id: number } & SpaceLook) | null };

/** Found texts carry "<mark>" around each match. */
type Highlighted = { highlighted_name?: Text; highlighted_body?: Text; body?: Text };

export type AdvancedSearchRecord = { id: number } & (
  | ({ type: 'post' | 'event' } & Highlighted & InSpace)
  | ({ type: 'lesson'; highlighted_name?: Text } & InSpace)
  | ({ type: 'space'; name?: Text } & SpaceLook)
  | { type: 'community_member'; name?: Text; avatar_url?: Text; headline?: Text }
  | {
      type: 'comment';
      author?: { name?: Text } | null;
      highlighted_body?: Text;
      post_id: number;
      space_id?: number;
      /** Set when the comment is a reply. */
      parent_comment_id?: number | null;
    }
);

/** A type without results may be missing. */
export type AdvancedSearchCount = { type: AdvancedSearchType; count?: number };

/** What the quick search finds; each type has some of the fields. */
export type QuickSearchRecord = {
  /** Tells records apart; what they stand for has an id of its own. */
  id: number | string;
  /** "space", "space_group", "member_tag", "post", "comment" or "community_member". */
  type: string;
  attributes: SpaceLook & {
    id?: number;
    community_member_id?: number;
    name?: Text;
    title?: Text;
    highlighted_name?: Text;
    headline?: Text;
    avatar_url?: Text;
    author?: { avatar_url?: Text } | null;
    /** HTML. */
    body?: Text;
    body_text?: Text;
    space?: { id: number } | null;
    parent_comment_id?: number | null;
    post_id?: number;
    space_id?: number;
    space_members_count?: number;
    space_group_members_count?: number;
    tagged_members_count?: number;
  };
};
