import type { CommunityMemberTag, GamificationStats, MemberRoles } from '@/data/session/records';

/** One member as the member lists receive it. */
export type MemberSummary = {
  id: number;
  community_member_id: number;
  name: string;
  avatar_url?: string | null;
  headline?: string | null;
  messaging_enabled?: boolean;
  can_receive_dm_from_current_member?: boolean;
};

/** One member as a list of likes, votes or reactions receives it. */
export type ListedMember = {
  /** Without it the member's profile can't be opened. */
  community_member_id?: number | string;
  name: string;
  avatar_url?: string | null;
};

/** A member as everybody in the community sees them. */
export type MemberPublicProfile = {
  id: number;
  name: string;
  email?: string | null;
  headline?: string | null;
  bio?: string | null;
  avatar_url?: string | null;
  large_avatar_url?: string | null;
  roles?: MemberRoles | null;
  posts_count?: number;
  comments_count?: number;
  spaces_count?: number;
  bookmarks_count?: number;
  can_receive_dm_from_current_member?: boolean;
  profile_info?: Partial<Record<ProfileLink, string | null>> | null;
  gamification_stats?: GamificationStats | null;
  member_tags?: CommunityMemberTag[] | null;
  /** Absent where the community has no profile fields: then all that is filled in shows. */
  profile_fields?: {
    visible?: MemberProfileField[] | null;
    /** Not public: only some see them, marked with a crossed-out eye. */
    not_visible?: MemberProfileField[] | null;
  } | null;
};

export type ProfileLink =
  | 'twitter_url'
  | 'facebook_url'
  | 'linkedin_url'
  | 'instagram_url'
  | 'website';

/** A profile field of the community, with what the member has filled in. */
export type MemberProfileField = {
  id: number;
  key: string;
  label: string;
  /** Any other type reads like "text". */
  field_type: 'text' | 'textarea' | 'select' | 'checkbox' | 'link';
  /** Built in; the page shows most of these in places of their own. */
  platform_field?: boolean;
  community_member_profile_field?: {
    text?: string | null;
    textarea?: string | null;
    community_member_choices?: { profile_field_choice?: { value?: string } | null }[] | null;
  } | null;
};
