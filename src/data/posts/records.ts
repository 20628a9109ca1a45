import type { Attachment, RichTextBody, TrixBody } from '@/data/richText/records';
import type { CommunityMemberTag } from '@/data/session/records';
import type { TopicData } from '@/data/spaces/lockScreenRecords';
import type { SpaceType } from '@/data/spaces/records';

/** Who wrote a post, a comment or a message. */
export type Author = {
  id?: number;
  community_member_id: number;
  name: string;
  headline?: string | null;
  avatar_url?: string | null;
  roles?: AuthorRole[];
  member_tags?: CommunityMemberTag[];
  /** Names the author in a mention. */
  rich_text_field_sgid?: string;
};

type AuthorRole = 'admin' | 'moderator';

export type PostType = 'basic' | 'image' | 'event';

export type Post = {
  id: number;
  /** Feeds draw a post without a type as a basic one. */
  post_type?: PostType;
  space: {
    id: number;
    name: string;
    is_private?: boolean;
    policies?: { can_manage_space?: boolean };
  };
  space_type?: SpaceType;
  url?: string;
  created_at: string;
  /** Only posts of the editor "tiptap" can be edited in the app. */
  editor?: string | null;
  is_pinned_at_top_of_space?: boolean;
  topics?: TopicData[];

  name?: string | null;
  /** Stands in for an empty `name`; the title of events. */
  display_title?: string | null;
  body?: TrixBody | null;
  /** Wins over `body`. */
  tiptap_body?: RichTextBody | null;
  body_plain_text_without_attachments?: string | null;
  body_plain_text?: string | null;
  custom_html?: string | null;
  /** Feeds show the whole body instead of a short preview. */
  is_truncation_disabled?: boolean;
  /** Hides the author and the time. */
  hide_meta_info?: boolean;
  cover_image?: string | null;
  /** Feeds prefer it over `cover_image`. */
  cardview_image?: string | null;
  gallery?: { images: GalleryImage[] } | null;

  author: Author;

  is_liking_enabled?: boolean;
  is_liked?: boolean;
  user_likes_count?: number;
  first_liked_by?: PostLiker[];
  is_comments_enabled?: boolean;
  /** Comments show, but no new ones are taken. */
  is_comments_closed?: boolean;
  comment_count?: number;
  post_follower_id?: number | null;
  bookmark_id?: number | null;
  unresolved_flagged_reports_count?: number;

  /** Its presence makes a post an event. */
  event_setting_attributes?: EventSetting | null;
  event_attendees?: EventAttendees | null;
  rsvp_status?: RsvpStatus;
  invited_attendee?: boolean;
  paywall_attributes?: EventPaywall | null;
  /** Present when the event repeats. */
  recurring_setting_attributes?: object | null;
};

export type GalleryImage = {
  id: number;
  url: string;
  filename?: string;
  width: number;
  height: number;
  signed_id: string;
  image_variants?: { thumbnail?: string };
};

/** `id` is the member's user id. */
export type PostLiker = { id: number; name: string; avatar_url?: string | null };

type RsvpStatus = 'yes' | 'no' | null;

type EventAttendees = {
  count: number;
  records: { id: number; name: string; avatar_url?: string | null }[];
};

/** The ticket of a paid event; `amount` counts the currency's smallest unit. */
export type EventPaywall = { amount: number; currency_code: string; checkout_url: string };

export type EventLocationType = 'tbd' | 'in_person' | 'virtual' | 'live_stream';

export type EventSetting = {
  starts_at: string;
  ends_at: string;
  location_type?: EventLocationType | null;
  virtual_location_url?: string | null;
  /** The JSON text of an `InPersonLocation`. */
  in_person_location?: string | null;
  rsvp_limit?: number | null;
  rsvp_count?: number;
  rsvp_disabled?: boolean;
  hide_location_from_non_attendees?: boolean;
  live_stream_recording_url?: string | null;
  /** Its stream wins over `live_stream_recording_url`. */
  live_recording_attachment?: Partial<Attachment> | null;
  confirmation_message_title?: string | null;
  confirmation_message_description?: string | null;
  /** The button shows only when both are set. */
  confirmation_message_button_title?: string | null;
  confirmation_message_button_link?: string | null;
};

export type InPersonLocation = { formatted_address?: string; url?: string; name?: string };
