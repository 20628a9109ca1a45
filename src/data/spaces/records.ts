import type { LockScreenBlock, SpaceWelcomeBanner } from './lockScreenRecords';

/** Picks the space's screen; a type that this release doesn't know may arrive as well. */
export type SpaceType = 'basic' | 'image' | 'chat' | 'course' | 'event' | 'members';

export type SpaceDisplayView = 'feed' | 'list' | 'cards' | 'calendar';

export type SpaceNoun = { singular: string; plural: string };

export type Space = {
  id: number;
  community_id?: number;
  name: string;
  slug: string;
  space_type: SpaceType;
  display_view?: SpaceDisplayView | null;
  is_member: boolean;
  is_private: boolean;
  /** The kind of post that members write here; spaces of other kinds take none. */
  post_type?: string | null;
  is_post_disabled?: boolean;
  /** A post here needs a topic. */
  require_topic_selection?: boolean;
  /** The member's rights in the space; a missing one counts as false. */
  policies?: { can_view_space?: boolean; can_manage_space?: boolean; can_create_post?: boolean };
  /** What a locked space shows instead of its content. */
  lock_screen_blocks?: LockScreenBlock[] | null;
  /** The member's membership of the space; absent when not joined. */
  space_member_id?: number | null;
  chat_room_uuid?: string | null;
  chat_room_description?: string | null;
  default_sort?: string | null;
  hide_sorting?: boolean;
  emoji?: string | null;
  custom_emoji_url?: string | null;
  custom_emoji_dark_url?: string | null;
  show_lock_icon_for_non_members?: boolean;
  /** Absent counts as true. */
  show_in_spaces_segment?: boolean;
  space_group_name?: string | null;
  thumbnail_image_url?: string | null;
  /** A course's own words for its lessons and sections. */
  lesson_label?: SpaceNoun | null;
  section_label?: SpaceNoun | null;
  logged_in_space_welcome_banner?: SpaceWelcomeBanner | null;
};

/** A course as the search for spaces finds it, with how far the member has come. */
export type CourseSummary = Space & {
  space_group?: { name?: string | null } | null;
  joined?: boolean;
  is_new?: boolean;
  is_draft?: boolean;
  lessons_count?: number | null;
  completed_lessons_count?: number | null;
};

export type SpaceNotificationDetail = {
  /** The space's id. */
  id: number;
  unread_notifications_count: number;
  unread_content_count: number;
};

export type CommunityLink = { id: number; name: string; url: string };

/** One of the links of a space, or a folder of further ones. */
export type SpaceLinkData = {
  id: number;
  name: string;
  /** "folder"; anything else is a link. */
  display_type?: string | null;
  url?: string | null;
  emoji?: string | null;
  custom_emoji_url?: string | null;
  custom_emoji_dark_url?: string | null;
  links?: SpaceLinkData[] | null;
};

/** Where the welcome flow of a branded build leads; every part may be missing. */
export type WelcomeData = {
  welcome_data?: {
    screens?: {
      new_member_screen_id?: number | string | null;
      regular_member_screen_id?: number | string | null;
    };
    spaces?: {
      new_member_space_id?: number | string | null;
      regular_member_space_id?: number | string | null;
    };
  };
};
