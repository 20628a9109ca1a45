export type User = {
  id: number;
  email?: string;
  name?: string;
};

export type Community = {
  id: number;
  slug: string;
  name: string;
  /** Web host without scheme; also stands in for an empty `host`. */
  root_url: string;
  /** Host of the community's pages in web views; may be empty. */
  host: string;
  logo_url?: string | null;
  dark_logo_url?: string | null;
  icon_url?: string | null;
  dark_icon_url?: string | null;
  prefs?: { brand_color?: { light?: string; dark?: string } };
};

/** Roles of the signed-in member and of public profiles; authors carry a list of texts instead. */
export type MemberRoles = { admin: boolean; moderator: boolean };

/** Switches of the signed-in member; an absent one is off. */
export type CommunityMemberFeatures = {
  chat_reactions_enabled?: boolean;
  voice_messages_enabled?: boolean;
  tiptap_webview_editor_enabled?: boolean;
  display_member_directory?: boolean;
  display_home_page?: boolean;
  messaging_enabled?: boolean;
  group_messaging_enabled?: boolean;
  can_create_live_streams?: boolean;
};

export type HomeTabKind =
  | 'feed'
  | 'courses'
  | 'events'
  | 'members'
  | 'leaderboard'
  | 'spaces'
  | 'custom';

/** A home tab of the member: a kind, or a record that also names a page. */
export type HomeSegment =
  | HomeTabKind
  | { id: number | string; kind: HomeTabKind; name?: string | null };

export type GamificationStats = {
  current_level: number;
  current_level_name: string;
  points_to_next_level: number;
  level_progress: number;
};

/** The signed-in user's member record in the current community. */
export type CommunityMember = {
  id: number;
  user_id: number;
  name: string;
  email: string;
  avatar_url?: string | null;
  headline?: string | null;
  /** Equals the `user_public_uid` of the sender of the member's own chat messages. */
  public_uid: string;
  /** False until the member has completed a profile in this community. */
  active: boolean;
  roles?: MemberRoles;
  features?: CommunityMemberFeatures;
  default_space_id?: number | null;
  mobile_home_segments?: HomeSegment[];
  gamification_stats?: GamificationStats | null;
};

/** A tag that a community gives its members. */
export type CommunityMemberTag = {
  id: number;
  name: string;
  emoji?: string | null;
  custom_emoji_url?: string | null;
  custom_emoji_dark_url?: string | null;
  /** Members who are no administrators see only public tags. */
  is_public: boolean;
  /** "label" shows the name on the pill, anything else only the emoji. */
  display_format: string;
  display_locations?: { post_bio?: boolean; member_directory?: boolean; profile_page?: boolean };
  is_background_enabled?: boolean;
  color?: string | null;
  text_color?: string | null;
};
