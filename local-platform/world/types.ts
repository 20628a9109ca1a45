import type { CommunityBotProfile } from '../../src/data/chat/records';
import type { FeaturedMedia, Quiz, QuizResponse } from '../../src/data/courses/records';
import type {
  EventPaywall,
  EventSetting,
  GalleryImage,
  PostType,
} from '../../src/data/posts/records';
import type { Attachment, RichTextBody, TrixBody } from '../../src/data/richText/records';
import type {
  CommunityMemberFeatures,
  CommunityMemberTag,
  MemberRoles,
} from '../../src/data/session/records';
import type { TopicData } from '../../src/data/spaces/lockScreenRecords';
import type { CommunityLink, Space } from '../../src/data/spaces/records';
import type { Fault, Received } from '../control/types';
import type { Connection } from '../server/cable';

export type SeedName = 'small' | 'usual' | 'large';

/** One test's (or one developer's) own platform: everything the server knows, in memory. */
export type World = {
  name: string;
  /** Host with port; the communities live on sub-hosts of it. */
  host: string;
  origin: string;
  seed: SeedName;
  branded: boolean;
  /** The moment the sample dates count from. */
  now: number;
  nextId: () => number;
  people: Person[];
  communities: CommunityState[];
  /** The valid one-time code by e-mail address. */
  codes: Map<string, string>;
  mailbox: Mail[];
  devices: Map<number, { userId: number; token: string; type: string }>;
  /** Uploaded files by their storage key. */
  files: Map<string, StoredFile>;
  /** The headers with which the storage takes an announced file, by its storage key. */
  expectedFiles: Map<
    string,
    Record<'Content-Type' | 'Content-MD5' | 'Content-Disposition', string>
  >;
  /** Attachment records by signed id, those of the sample and uploaded ones. */
  attachments: Map<string, Attachment>;
  connections: Set<Connection>;
  faults: Fault[];
  received: Received;
  /** Tells the developer something, such as a one-time code. */
  print: (line: string) => void;
};

export type Person = { id: number; email: string; name: string; publicUid: string };

export type Mail = { to: string; subject: string; text: string; code?: string; sentAt: string };

export type StoredFile = { contentType: string; content: Buffer };

export type CommunityState = {
  id: number;
  slug: string;
  name: string;
  host: string;
  /** The application id of the community's own app. */
  appId?: string;
  brandColor: { light: string; dark: string };
  members: Map<number, Member>;
  tags: CommunityMemberTag[];
  spaces: SpaceRow[];
  topics: TopicRow[];
  links: CommunityLink[];
  /** Newest first. */
  posts: PostRow[];
  /** Oldest first. */
  comments: CommentRow[];
  polls: PollRow[];
  rooms: RoomRow[];
  messages: Map<number, MessageRow>;
  /** Newest first. */
  liveRooms: { id: number; name: string; live_at: string }[];
  agents: CommunityBotProfile[];
  agentChats: AgentChatRow[];
  lessons: LessonRow[];
  sections: SectionRow[];
  quizAttempts: QuizAttemptRow[];
  /** Newest first. */
  notifications: NotificationRow[];
  bookmarks: BookmarkRow[];
  reports: ReportRow[];
  /** Space ids by invitation token; null leads to the community alone. */
  invitations: Map<string, number | null>;
  preferences: Map<string, boolean | string>;
};

export type Member = {
  id: number;
  userId: number;
  name: string;
  email: string;
  publicUid: string;
  avatar: string | null;
  headline: string;
  bio: string;
  location: string;
  joinedAt: string;
  /**
   * "invited" members cannot sign in yet; "incomplete" ones have no profile here; "deleted" ones
   * only stand behind what they wrote.
   */
  state: 'active' | 'incomplete' | 'invited' | 'deleted';
  roles: MemberRoles;
  features: CommunityMemberFeatures;
  tagIds: number[];
  points: number;
  acceptsMessages: boolean;
  online: boolean;
};

/** What the space is for everybody; membership and rights are worked out for each member. */
export type SpaceRow = Omit<
  Space,
  'is_member' | 'policies' | 'space_member_id' | 'chat_room_uuid' | 'community_id'
> & {
  memberIds: Set<number>;
  roomUuid?: string;
  /** When each member last marked the space as read. */
  readAt: Map<number, string>;
  /** Who has closed the welcome banner. */
  greetedIds: Set<number>;
};

export type TopicRow = Required<TopicData> & { spaceIds: number[] };

export type PostRow = {
  id: number;
  slug: string;
  spaceId: number;
  memberId: number;
  createdAt: string;
  type: PostType;
  name: string;
  displayTitle: string;
  plainText: string;
  /** The rich body, or the legacy one of older posts. */
  richBody?: RichTextBody;
  legacyBody?: TrixBody;
  cover?: string;
  gallery?: GalleryImage[];
  customHtml?: string;
  topicIds: number[];
  isPinned?: boolean;
  hidesMeta?: boolean;
  showsWholeBody?: boolean;
  allowsLikes: boolean;
  allowsComments: boolean;
  commentsClosed?: boolean;
  likerIds: number[];
  followerIds: Set<number>;
  event?: EventRow;
};

export type EventRow = {
  setting: EventSetting;
  attendeeIds: number[];
  declinedIds: Set<number>;
  invitedIds: Set<number>;
  /** Who holds a ticket, whether they come or not. */
  buyerIds: Set<number>;
  paywall?: EventPaywall;
  repeats?: boolean;
};

export type CommentRow = {
  id: number;
  postId: number;
  parentId: number | null;
  memberId: number;
  createdAt: string;
  richBody?: RichTextBody;
  legacyBody?: TrixBody;
  plainText: string;
  likerIds: number[];
};

export type PollRow = {
  id: number;
  sgid: string;
  title: string;
  closesAt: string | null;
  showsResults: boolean;
  memberId: number;
  options: { id: number; value: string }[];
  /** Option id by member id. */
  votes: Map<number, number>;
};

export type RoomRow = {
  id: number;
  uuid: string;
  kind: 'direct' | 'group' | 'space' | 'lesson';
  name: string;
  description: string;
  spaceId?: number;
  lessonId?: number;
  participants: Map<number, ParticipantRow>;
  /** Room messages without thread replies, oldest first. */
  messages: MessageRow[];
  pinnedMessageId: number | null;
};

export type ParticipantRow = {
  id: number;
  memberId: number;
  isAdmin: boolean;
  isModerator: boolean;
  isMuted: boolean;
  pinnedAt: string | null;
  /** Messages after this id are unread. */
  lastReadId: number;
};

export type MessageRow = {
  id: number;
  creationUuid: string;
  roomUuid: string;
  memberId: number;
  parentId: number | null;
  body: RichTextBody;
  plainText: string;
  sentAt: string;
  editedAt: string | null;
  reactions: Map<string, number[]>;
  /** Thread replies, oldest first. */
  replies: MessageRow[];
  threadId: number | null;
  threadReadBy: Map<number, number>;
};

export type AgentChatRow = {
  id: number;
  uuid: string;
  agentId: number;
  memberId: number;
  isPaused: boolean;
  isUnread: boolean;
  messages: {
    id: number;
    byAgent: boolean;
    body: RichTextBody;
    sources?: { title: string; url: string }[];
    sentAt: string;
  }[];
};

export type SectionRow = {
  id: number;
  spaceId: number;
  name: string;
  drippedAt: string | null;
  lessonIds: number[];
};

export type LessonRow = {
  id: number;
  spaceId: number;
  sectionId: number;
  name: string;
  drippedAt: string | null;
  needsPrevious: boolean;
  allowsComments: boolean;
  roomUuid: string | null;
  body: RichTextBody | null;
  media: FeaturedMedia | null;
  mediaDuration: number | null;
  enforcesMedia: boolean;
  autocompletes: boolean;
  files: Attachment[];
  quiz: Quiz | null;
  /** Option ids that answer each question, by question id. */
  answers?: Map<number, number[]>;
  /** Attempts at the quiz wait for somebody to grade them. */
  isReviewed: boolean;
  completedBy: Set<number>;
};

export type QuizAttemptRow = {
  id: number;
  quizId: number;
  memberId: number;
  responses: QuizResponse[];
  createdAt: string;
};

export type NotificationRow = {
  id: number;
  memberId: number;
  actorId: number;
  action: string;
  notifiableType: string;
  notifiable: Record<string, number | string | null>;
  displayAction: string;
  title: string;
  spaceId: number | null;
  url: string;
  createdAt: string;
  readAt: string | null;
  isArchived: boolean;
  isMention: boolean;
  isSeen: boolean;
};

export type BookmarkRow = {
  id: number;
  memberId: number;
  type: 'post' | 'comment' | 'event' | 'lesson' | 'message';
  recordId: number;
  createdAt: string;
};

export type ReportRow = {
  id: number;
  memberId: number;
  postId: number | null;
  commentId: number | null;
  reason: string;
  text: string;
  createdAt: string;
  isResolved: boolean;
};
