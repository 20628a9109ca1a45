import type { RootRoutes } from '../routes';

/** The paths that screens answer to; a part with a colon becomes a param of that name. */
export const linkPaths = {
  SpaceLinking: '/c/:spaceSlug/:communitySlug',
  PostLinking: '/c/:spaceSlug/:postSlug/:communitySlug',
  PostCommentLinking: '/comment/:spaceSlug/:postSlug/:commentId/:communitySlug',
  ChatSpaceLinking: '/chat/:spaceSlug/:messageId/:communitySlug',
  CourseSectionLinking: '/c/:spaceSlug/sections/:sectionId/:communitySlug',
  LessonLinking: '/c/:spaceSlug/sections/:sectionId/lessons/:lessonId/:communitySlug',
  ProfileLinking: '/u/:memberId/:communitySlug',
  InvitationLinking: '/join',
  LiveStreamWebViewScreen: '/live/:liveName',
  PaywallScreen: '/checkout/:id',
  HomeScreenLinking: '/home/:communitySlug',
  MessageLinking: '/messages/:chatRoomUuid/:messageId',
  ThreadMessageLinking: '/messages/:chatRoomUuid/:messageId/:threadId',
  NotFound: '*',
} satisfies Partial<Record<keyof RootRoutes, string>>;

/** An address with one of these is the app's to handle. */
export const availablePaths = [
  '/c/',
  '/u/',
  '/checkout/',
  '/live/',
  '/messages/',
  '/join',
  '/home/',
];

export const hasAvailablePath = (url: string) => availablePaths.some((path) => url.includes(path));
