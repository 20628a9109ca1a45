import type { NavigatorScreenParams, RouteProp } from '@react-navigation/native';
import type {
  NativeStackNavigationProp,
  NativeStackScreenProps,
} from '@react-navigation/native-stack';

import type { ChatRoom, ChatRoomMessage } from '@/data/chat/records';
import type { Comment } from '@/data/comments/records';
import type { QuizQuestion } from '@/data/courses/records';
import type { LiveType } from '@/data/live/records';
import type { NotificationChoice, NotificationMedium } from '@/data/notifications/records';
import type { PollData, PollOption } from '@/data/polls/records';
import type { Post, PostLiker } from '@/data/posts/records';
import type { SpaceWelcomeBanner } from '@/data/spaces/lockScreenRecords';
import type { Space, SpaceLinkData } from '@/data/spaces/records';

/** Links and notifications bring ids as text, records as numbers. */
type Id = number | string;

type SpaceParams = { spaceId: Id };

/** The community of a record, when it isn't the current one. */
type OfCommunity = { communityId?: Id };

export type PostDetailsParams = OfCommunity & {
  postId: Id;
  spaceId?: Id;
  isComingFromPushNotification?: boolean;
};

export type SingleCommentParams = PostDetailsParams & {
  commentId: Id;
  /** The reply to scroll to. */
  replyIdToScroll?: Id;
};

type LessonParams = { courseId: Id; lessonId: Id; lessonsIndex?: number; lessonsLength?: number };

/** The screens that open from anywhere; every stack has them. */
export type SharedRoutes = {
  BookmarksScreen: undefined;
  AllChatThreadScreen: undefined;
  PostDetailsScreen: PostDetailsParams;
  ChatRoomScreen: OfCommunity & {
    chatRoom?: Pick<ChatRoom, 'uuid'> & Partial<ChatRoom>;
    /** Opens the conversation with an agent. */
    chatId?: Id;
    parentMessageId?: Id;
    scrollToMessageId?: Id;
  };
  ChatRoomDetailsScreen: { chatRoom: ChatRoom };
  OrphanPage: { orphanScreenId: Id };
  MemberScreen: { memberId: string; isDifferentThanCurrentUser?: boolean };
  MembersDirectory: { spaceId?: Id; isComingFromSpaceDetails?: boolean } | undefined;
  ManageBlockedUsersScreen: undefined;
  AccountPostListScreen: { memberId: Id };
  InviteMembersScreen: undefined;
  AccountCommentListScreen: { memberId: Id };
  AccountSpaceListScreen: { memberId: Id };
  ContactScreen: undefined;
  CourseLesson: LessonParams & {
    shouldDefaultToComments?: boolean;
    /** The comment whose thread opens above the others. */
    parentMessageId?: Id;
    shouldShowQuizResults?: boolean;
  };
  CourseQuizQuestionScreen: LessonParams & {
    quizId: Id;
    questions: QuizQuestion[];
    index: number;
  };
  LockedCourseLessonScreen: { courseId: Id; lessonId: Id };
  VideoWebViewScreen: { url: string; fallbackUrl?: string };
  ChatThreadScreen: OfCommunity & {
    message: Pick<ChatRoomMessage, 'id'> & Partial<ChatRoomMessage>;
    roomName?: string;
    isMember?: boolean;
    shouldShowMessagingDisabledMessage?: boolean;
  };
  /** The course's id is that of its space. */
  CourseScreen: { courseId: Id; isMember?: boolean };
  EventSpaceScreen: SpaceParams & { hasPastEvents?: boolean };
  ImageSpaceScreen: SpaceParams;
  MembersSpaceScreen: SpaceParams;
  ChatSpaceScreen: SpaceParams & { parentMessageId?: Id; scrollToMessageId?: Id };
  BasicSpaceScreen: SpaceParams;
  SpaceNotFoundScreen: undefined;
  SpaceDetails: { space: Space };
  WelcomeBannerScreen: { banner: SpaceWelcomeBanner };
  LikedByScreen: {
    contentId: string;
    contentType: 'post' | 'event' | 'comment';
    firstThreeMembers: PostLiker[];
    totalCount: number;
  };
  VotedByScreen: { poll: PollData; pollOption: PollOption };
  ChatMessageReactionsScreen: { messageId: Id; emoji?: string };
  SpaceLinksScreen: { spaceLinks: SpaceLinkData[]; title: string };
  ChatMembers: { chatRoomUuid: string };
  EditChatRoomDetails: { chatRoom: ChatRoom };
  SingleCommentScreen: SingleCommentParams;
  PollLinking: { communityId: Id; postSlug: string; spaceSlug: string };
};

/** The screens that links open; each finds out what its slugs and ids stand for. */
export type LinkingRoutes = {
  PostLinking: { spaceSlug: string; postSlug: string; communitySlug: string };
  PostCommentLinking: {
    spaceSlug: string;
    postSlug: string;
    commentId: string;
    communitySlug: string;
  };
  SpaceLinking: { spaceSlug: string; communitySlug: string };
  ChatSpaceLinking: { spaceSlug: string; messageId: string; communitySlug: string };
  LessonLinking: { spaceSlug: string; sectionId: string; lessonId: string; communitySlug: string };
  CourseSectionLinking: { spaceSlug: string; sectionId: string; communitySlug: string };
  ProfileLinking: { memberId: string; communitySlug: string };
  InvitationLinking: { invitation_token?: string; communitySlug?: string };
  HomeScreenLinking: { communitySlug: string };
  MessageLinking: { chatRoomUuid: string; messageId: string; communitySlug: string };
  ThreadMessageLinking: {
    chatRoomUuid: string;
    messageId: string;
    threadId: string;
    communitySlug: string;
  };
};

type EmbeddedSpace = { communityId: string; spaceId: number };

/** What the screens of links hand to the shared screens that they draw inside themselves. */
export type EmbeddedParams = {
  PostDetailsScreen: PostDetailsParams & {
    /** A comment may still take the place of the post, and with it the text field. */
    awaitsComment?: boolean;
  };
  SingleCommentScreen: SingleCommentParams;
  MemberScreen: { communityId: string; memberId: string };
  CourseScreen: EmbeddedSpace;
  EventSpaceScreen: EmbeddedSpace;
  MembersSpaceScreen: EmbeddedSpace;
  ChatSpaceScreen: EmbeddedSpace & { messageId?: number };
  BasicSpaceScreen: EmbeddedSpace;
  SpaceNotFoundScreen: undefined;
};

export type MediaEntry = { uri: string; type: string; name?: string; thumbnail?: string };

/** Inside `ModalNavigator` and `FullScreenModalNavigator`, which show the same stack. */
export type ModalRoutes = {
  EditProfileScreen: { shouldShowBackButton?: boolean } | undefined;
  ManageBlockedUsersScreen: undefined;
  FullScreenVideo: { src: string } | { tnode: unknown };
  NewChatScreen: undefined;
  ModalNotificationPreferences: undefined;
  ModalNotificationPreferencesDetails: { medium: NotificationMedium };
  ModalSpaceNotificationsPreferences: {
    /** The id is that of the member's membership, as text. */
    spacePreference: { choice: NotificationChoice; space_name: string; id: string };
    medium: NotificationMedium;
  };
  ModalPdfScreen: { filename: string; pdfSource: { uri: string } };
  EditPostScreen: { post: Post } & OfCommunity;
  CreatePostImageScreen: { post?: Post } | undefined;
  CreatePostImageCaptionScreen: { post?: Post } | undefined;
  ModalMediaGridScreen: { media: MediaEntry[] };
  ModalMediaGalleryScreen: {
    media: MediaEntry[];
    index: number;
    shouldShowDoneButton?: boolean;
    shouldShowShareButton?: boolean;
  };
};

type LiveStreamParams = { url?: string; liveId?: Id; liveName?: string } | undefined;

export type CreateContentRoutes = {
  SelectLiveTypeScreen: undefined;
  CreateLiveRoomScreen: { liveType: LiveType };
  ManageAccess: undefined;
  AddMembers: undefined;
  LiveStreamWebViewScreen: LiveStreamParams;
};

/** The first screens of the tabs' stacks. */
type FirstRoutes = {
  Home: undefined;
  Search: undefined;
  Notifications: { notificationGroup?: string } | undefined;
  ChatRoomListScreen: undefined;
};

type StackFrom<First extends keyof FirstRoutes> =
  | NavigatorScreenParams<Pick<FirstRoutes, First> & SharedRoutes & LinkingRoutes>
  | undefined;

export type TabRoutes = {
  HomeTab: StackFrom<'Home'>;
  SearchTab: StackFrom<'Search'>;
  CreatePostBottomSheet: undefined;
  NotificationsTab: StackFrom<'Notifications'>;
  MessagesTab: StackFrom<'ChatRoomListScreen'>;
};

/** The screens above the tabs. */
export type RootOnlyRoutes = {
  Root: NavigatorScreenParams<TabRoutes> | undefined;
  /** The path that no screen answers to, and the host of its link. */
  NotFound: { path?: string; host?: string } | undefined;
  CommunityNotFound: undefined;
  ProfileNotCreatedScreen: undefined;
  CompleteProfileInAppScreen: { email?: string } | undefined;
  CreatePostScreen: { space?: Space | null } | undefined;
  EditCommentScreen: { comment: Comment } & OfCommunity;
  ModalNavigator: NavigatorScreenParams<ModalRoutes>;
  CreateContentModalNavigator: NavigatorScreenParams<CreateContentRoutes>;
  FullScreenModalNavigator: NavigatorScreenParams<ModalRoutes>;
  /** A link gives only `id`, the page's path. The event may be one of another community. */
  PaywallScreen: { url?: string; id?: string; post?: Post; communityId?: number };
  CTAWebviewScreen: { url: string };
  LiveStreamWebViewScreen: LiveStreamParams;
};

export type RootRoutes = RootOnlyRoutes & LinkingRoutes & SharedRoutes;

/** Every route that a screen may ask for by name; the nearest stack that has it takes it. */
export type AppRoutes = RootRoutes & TabRoutes & FirstRoutes;

/** `useNavigation<AppNavigation>()` also offers `push`, `replace`, `pop` and the like. */
export type AppNavigation = NativeStackNavigationProp<AppRoutes>;

/**
 * The props of the screen that is registered under the name. A shared screen opens others with
 * `useNavigation`, which leads into the community of the screen; this `navigation` knows only the
 * chosen one.
 */
export type ScreenProps<Name extends keyof AppRoutes> = {
  route: RouteProp<AppRoutes, Name>;
  navigation: Omit<
    NativeStackNavigationProp<AppRoutes, Name>,
    Name extends keyof (LinkingRoutes & SharedRoutes) ? 'navigate' | 'push' : never
  >;
};

export type ModalScreenProps<Name extends keyof ModalRoutes> = NativeStackScreenProps<
  ModalRoutes,
  Name
>;

export type CreateContentScreenProps<Name extends keyof CreateContentRoutes> =
  NativeStackScreenProps<CreateContentRoutes, Name>;

/** The same for a screen that links also draw inside their own route, with `paramsFromProps`. */
export type EmbeddableScreenProps<Name extends keyof EmbeddedParams & keyof AppRoutes> = Partial<
  ScreenProps<Name>
> & { paramsFromProps?: EmbeddedParams[Name] };

/** A route together with its params, as `navigate` takes them. */
export type Target<Routes = AppRoutes> = {
  [Name in keyof Routes]: undefined extends Routes[Name]
    ? { screen: Name; params?: Routes[Name] }
    : { screen: Name; params: Routes[Name] };
}[keyof Routes];

declare global {
  namespace ReactNavigation {
    interface RootParamList extends AppRoutes {}
  }
}
