export type NotificationGroup = 'inbox' | 'mentions' | 'following' | 'archived';

export type Notification = {
  id: number;
  /** Code of what happened; picks the icon. */
  action: string;
  actor_name: string;
  actor_image?: string | null;
  /** The phrase between the actor and the title. */
  display_action?: string | null;
  notifiable_title?: string | null;
  /** The order of the sentence's pieces. */
  notification_text_structure?: string[] | null;
  created_at: string;
  /** Empty while unread. */
  read_at?: string | null;
  /** The server's type of the object, such as "Post" or "Courses::Lesson". */
  notifiable_type: string;
  /** Each field only where the type has it. */
  notifiable?: {
    id?: number;
    post_id?: number;
    space_id?: number;
    comment_id?: number;
    parent_comment_id?: number;
    lesson_id?: number;
    parent_message_id?: number;
    chat_id?: number;
    community_id?: number;
  };
  space_id?: number | null;
  /** The object's page in the web application. */
  action_web_url?: string | null;
};

export type NewNotificationsCount = {
  new_notifications_count?: number;
  new_mentions_count?: number;
  new_inbox_count?: number;
  unread_chat_threads_count?: number;
};

export type NotificationMedium = 'push' | 'in_app' | 'email';

/** How much of a space reaches the member. */
export type NotificationChoice = 'all' | 'mention' | 'never';

export type ActivityPreference = { type: string; name?: string; enabled: boolean };

export type SpacePreference = {
  /** That of the member's membership. */
  id: number;
  space_name: string;
  choice: NotificationChoice;
  is_chat_space?: boolean;
};

export type NotificationPreferences = {
  notification_preferences?: ActivityPreference[];
  space_preferences?: SpacePreference[];
};
