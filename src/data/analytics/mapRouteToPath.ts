import { withoutTokens } from './withoutTokens';

export type RouteRecord = { name: string; key?: string; params?: object };

type Params = Record<string, unknown>;

/**
 * The paths that the platform's web application has for the same pages. Each "{…}" is a param, or a
 * field of a record in a param.
 */
const paths: Record<string, string> = {
  PostDetailsScreen: '/post/{postId}',
  SingleCommentScreen: '/post/{postId}/comment/{commentId}',
  CreatePostImageScreen: '/post/new/image',
  CreatePostScreen: '/post/new',
  FeedScreen: '/',
  NotFound: '/404',
  CommunityNotFound: '/community-not-found',
  BookmarksScreen: '/bookmarks',
  ChatRoomScreen: '/chat/{chatRoom.uuid}',
  ChatRoomDetailsScreen: '/chat/{chatRoom.uuid}/details',
  Notifications: '/notifications',
  CourseScreen: '/course/{courseId}',
  EventSpaceScreen: '/space/{spaceId}/events',
  ImageSpaceScreen: '/space/{spaceId}/images',
  MembersSpaceScreen: '/space/{spaceId}/members',
  ChatSpaceScreen: '/space/{spaceId}/chat',
  BasicSpaceScreen: '/space/{spaceId}',
  SpaceNotFoundScreen: '/space-not-found',
  SpaceDetails: '/space/{space.id}/details',
  NewChatScreen: '/chat/new',
  PostLinking: '/{communitySlug}/{spaceSlug}/post/{postSlug}',
  SpaceLinking: '/{communitySlug}/{spaceSlug}',
  LessonLinking: '/{communitySlug}/{spaceSlug}/section/{sectionId}/lesson/{lessonId}',
  CourseSectionLinking: '/{communitySlug}/{spaceSlug}/section/{sectionId}',
  ProfileLinking: '/member/{memberId}',
  // Without its token: whoever has it can join.
  InvitationLinking: '/invitation',
  HomeScreenLinking: '/{communitySlug}',
  MessageLinking: '/chat/{chatRoomUuid}/message/{messageId}',
  PollLinking: '/{spaceSlug}/post/{postSlug}/poll',
  WelcomeBannerScreen: '/welcome',
  MemberScreen: '/member/{memberId}',
  ManageBlockedUsersScreen: '/settings/blocked-users',
  ContactScreen: '/contact',
  HomeTab: '/spaces',
  AccountPostListScreen: '/member/{memberId}/posts',
  AccountCommentListScreen: '/member/{memberId}/comments',
  AccountSpaceListScreen: '/member/{memberId}/spaces',
  EditPostScreen: '/post/{post.id}/edit',
  EditCommentScreen: '/comment/{comment.id}/edit',
  LockedCourseLessonScreen: '/course/{courseId}/lesson/{lessonId}/locked',
  CourseLesson: '/course/{courseId}/lesson/{lessonId}',
  CourseLessonScreen: '/course/{courseId}/lesson/{lessonId}',
  CourseQuizQuestionScreen: '/course/{courseId}/lesson/{lessonId}/quiz',
  EditProfileScreen: '/settings/profile',
  ChatThreadScreen: '/chat/thread/{message.id}',
  AllChatThreadScreen: '/chat/threads',
  CompleteProfileInAppScreen: '/complete-profile',
  ChatMembers: '/chat/{chatRoomUuid}/members',
  SpaceLinksScreen: '/space-links',
  LikedByScreen: '/{contentType}/{contentId}/likes',
  VotedByScreen: '/poll/{poll.id}/votes',
  ChatMessageReactionsScreen: '/chat/message/{messageId}/reactions',
  MemberTagsScreen: '/member-tags',
  ProfileNotCreatedScreen: '/profile-not-created',
  EditChatRoomDetails: '/chat/{chatRoom.uuid}/edit',
  MembersDirectory: '/space/{spaceId}/members',
  ModalNavigator: '/modal',
  FullScreenModalNavigator: '/full-screen-modal',
  CreateContentModalNavigator: '/create',
  Home: '/home',
  NewPost: '/post/new',
  LeaderBoard: '/leaderboard',
  CoursesDirectory: '/courses',
  ChatRoomListScreen: '/messages/inbox',
  EventsDirectory: '/events',
};

/** What is left of a path when the param is missing, empty or 0. */
const pathsWithout: Record<string, { param: string; path: string }> = {
  MessageLinking: { param: 'messageId', path: '/chat/{chatRoomUuid}' },
  LikedByScreen: { param: 'contentId', path: '/likes' },
  MembersDirectory: { param: 'spaceId', path: '/members' },
};

/** Web views show pages that have an address of their own. */
const webViews = new Set([
  'PaywallScreen',
  'CTAWebviewScreen',
  'LiveStreamWebViewScreen',
  'VideoWebViewScreen',
]);

/**
 * The web-style path of a route, so that app pages compare with those of the web application.
 * Undefined for a web view without an address.
 */
export function mapRouteToPath(route?: RouteRecord | null): string | undefined {
  if (!route?.name) return '';
  const { name, params = {} } = route;

  if (webViews.has(name)) {
    const url = read(params, 'url');
    if (url) return withoutTokens(url);
    return name === 'LiveStreamWebViewScreen' ? '/live' : undefined;
  }
  const short = pathsWithout[name];
  const path = short && isEmpty(read(params, short.param)) ? short.path : paths[name];
  return (path ?? '').replace(/{([\w.]+)}/g, (_, field: string) => read(params, field));
}

const isEmpty = (value: string) => value === '' || value === '0';

/** The value at "param" or "param.field" as text; "" where a record is missing on the way. */
function read(params: object, field: string): string {
  const value = field
    .split('.')
    .reduce<unknown>((record, name) => (record as Params | undefined)?.[name], params);
  return value === undefined || value === null ? '' : String(value);
}
