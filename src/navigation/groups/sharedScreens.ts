/*
 * Maps each shared route to its component, title and header options; `registerScreens` turns the
 * entries into screens, in this order. The keys are read a second time by `useWayIntoCommunity`: a
 * route listed here counts as needing its community to be chosen first, unless `OPEN_FROM_OUTSIDE`
 * names it. A new entry therefore changes how the route opens from another community, too. Order
 * matters where a navigator has no `initialRouteName` and nothing registered before these: it then
 * starts on the first entry, `BookmarksScreen`.
 */
import type { PostDetailsParams, SharedRoutes, SingleCommentParams } from '@/routes/routes';
import { lazyPart } from '@/utils/lazyPart';

import { PostHeaderPlaceholder } from './PostHeaderPlaceholder';
import type { ScreenTable } from './registerScreens';

/**
 * Five routes share this object. `registerScreens` spreads it into fresh options for each of them,
 * so none can change another's. An entry that needs more than a missing header, as `MemberScreen`
 * does, writes its own options.
 */
const hidden = { headerShown: false };

/**
 * Serves two routes, `MembersDirectory` and `MembersSpaceScreen`. The first has the title
 * 'spaces.members', while the second starts with an empty header title. Since the names differ,
 * the stack treats them as different screens even though the component is the same, and neither
 * takes the other's place in the history.
 */
const membersSpaceScreen = lazyPart(
  () => import('@/screens/spaces/members/MembersSpaceScreen'),
  'MembersSpaceScreen',
);

/** The screens that can be opened from anywhere. */
export const sharedScreens: ScreenTable<SharedRoutes> = {
  BookmarksScreen: {
    screen: lazyPart(
      () => import('@/screens/bookmarks/BookmarksTopBarNavigator'),
      'BookmarksTopBarNavigator',
    ),
    title: 'spaces.bookmarks',
  },
  AllChatThreadScreen: {
    screen: lazyPart(
      () => import('@/screens/chat/threads/AllChatThreadsScreen'),
      'AllChatThreadsScreen',
    ),
    title: 'spaces.threads',
  },
  PostDetailsScreen: {
    screen: lazyPart(() => import('@/screens/posts/PostDetailsScreen'), 'PostDetailsScreen'),
    // Only the post decides the identity: `{ postId: 7, spaceId: 3 }` and `{ postId: 7, spaceId: 4
    // }` both give '7', and so does a `postId` that arrives as the string '7'. Navigating from
    // post 1 to post 2 opens a second screen above the first, while navigating to 2 again keeps
    // the one in front. The params must be there: the cast checks nothing at run time, and reading
    // `postId` of undefined throws.
    getId: ({ params }) => `${(params as PostDetailsParams).postId}`,
  },
  ChatRoomScreen: {
    screen: lazyPart(() => import('@/screens/chat/room/ChatRoomScreen'), 'ChatRoomScreen'),
    options: hidden,
  },
  ChatRoomDetailsScreen: {
    screen: lazyPart(
      () => import('@/screens/chat/details/ChatRoomDetailsScreen'),
      'ChatRoomDetailsScreen',
    ),
  },
  OrphanPage: {
    screen: lazyPart(() => import('@/screens/customPages/OrphanPage'), 'OrphanPage'),
  },
  MemberScreen: {
    screen: lazyPart(() => import('@/screens/profile/MemberScreen'), 'MemberScreen'),
    options: {
      headerShown: false,
      headerTransparent: true,
      headerStyle: { backgroundColor: 'transparent' },
    },
  },
  MembersDirectory: { screen: membersSpaceScreen, title: 'spaces.members' },
  ManageBlockedUsersScreen: {
    screen: lazyPart(
      () => import('@/screens/settings/ManageBlockedUsersScreen'),
      'ManageBlockedUsersScreen',
    ),
    title: 'account.blockedUsers',
  },
  AccountPostListScreen: {
    screen: lazyPart(
      () => import('@/screens/profile/activity/AccountPostListScreen'),
      'AccountPostListScreen',
    ),
    title: 'accountPostList.title',
  },
  InviteMembersScreen: {
    screen: lazyPart(
      () => import('@/screens/profile/invitations/InviteMembersScreen'),
      'InviteMembersScreen',
    ),
    title: 'inviteMembers.title',
  },
  AccountCommentListScreen: {
    screen: lazyPart(
      () => import('@/screens/profile/activity/AccountCommentListScreen'),
      'AccountCommentListScreen',
    ),
    title: 'accountCommentList.title',
  },
  AccountSpaceListScreen: {
    screen: lazyPart(
      () => import('@/screens/profile/activity/AccountSpaceListScreen'),
      'AccountSpaceListScreen',
    ),
    title: 'accountSpaceList.title',
  },
  ContactScreen: {
    screen: lazyPart(() => import('@/screens/profile/contact/ContactScreen'), 'ContactScreen'),
    title: 'contact.title',
  },
  CourseLesson: {
    screen: lazyPart(
      () => import('@/screens/courses/CourseLessonTopBarNavigator'),
      'CourseLessonTopBarNavigator',
    ),
  },
  CourseQuizQuestionScreen: {
    screen: lazyPart(
      () => import('@/screens/courses/CourseQuizQuestionScreen'),
      'CourseQuizQuestionScreen',
    ),
  },
  LockedCourseLessonScreen: {
    screen: lazyPart(
      () => import('@/screens/courses/LockedCourseLessonScreen'),
      'LockedCourseLessonScreen',
    ),
  },
  VideoWebViewScreen: {
    screen: lazyPart(() => import('@/screens/media/VideoWebViewScreen'), 'VideoWebViewScreen'),
  },
  ChatThreadScreen: {
    screen: lazyPart(
      () => import('@/screens/chat/room/ChatThreadScreen'),
      'ChatThreadScreenWithTheme',
    ),
    options: { headerBackTitle: '' },
  },
  CourseScreen: {
    screen: lazyPart(() => import('@/screens/courses/CourseScreen'), 'CourseScreen'),
  },
  EventSpaceScreen: {
    screen: lazyPart(() => import('@/screens/spaces/feed/EventSpaceScreen'), 'EventSpaceScreen'),
    options: hidden,
  },
  ImageSpaceScreen: {
    screen: lazyPart(() => import('@/screens/spaces/feed/BasicSpaceScreen'), 'BasicSpaceScreen'),
    options: hidden,
  },
  MembersSpaceScreen: { screen: membersSpaceScreen },
  ChatSpaceScreen: {
    screen: lazyPart(() => import('@/screens/chat/room/ChatSpaceScreen'), 'ChatSpaceScreen'),
  },
  BasicSpaceScreen: {
    screen: lazyPart(() => import('@/screens/spaces/feed/BasicSpaceScreen'), 'BasicSpaceScreen'),
    options: hidden,
  },
  SpaceNotFoundScreen: {
    screen: lazyPart(
      () => import('@/screens/spaces/feed/SpaceNotFoundScreen'),
      'SpaceNotFoundScreen',
    ),
    options: hidden,
  },
  SpaceDetails: {
    screen: lazyPart(
      () => import('@/screens/spaces/details/SpaceDetailsScreen'),
      'SpaceDetailsScreen',
    ),
    title: 'spaces.details',
  },
  WelcomeBannerScreen: {
    screen: lazyPart(() => import('@/screens/home/WelcomeBannerScreen'), 'WelcomeBannerScreen'),
  },
  LikedByScreen: {
    screen: lazyPart(() => import('@/screens/likes/LikedByScreen'), 'LikedByScreen'),
  },
  VotedByScreen: {
    screen: lazyPart(() => import('@/screens/likes/VotedByScreen'), 'VotedByScreen'),
  },
  ChatMessageReactionsScreen: {
    screen: lazyPart(
      () => import('@/screens/chat/members/ChatMessageReactionsScreen'),
      'ChatMessageReactionsScreen',
    ),
  },
  SpaceLinksScreen: {
    screen: lazyPart(() => import('@/screens/spaces/details/SpaceLinksScreen'), 'SpaceLinksScreen'),
  },
  ChatMembers: {
    screen: lazyPart(() => import('@/screens/chat/members/ChatMembersScreen'), 'ChatMembersScreen'),
    title: 'chat.members',
  },
  EditChatRoomDetails: {
    screen: lazyPart(
      () => import('@/screens/chat/details/EditChatRoomDetailsScreen'),
      'EditChatRoomDetailsScreen',
    ),
    title: 'chat.editChatDetails',
  },
  SingleCommentScreen: {
    screen: lazyPart(
      () => import('@/screens/posts/singleComment/SingleCommentScreen'),
      'SingleCommentScreen',
    ),
    options: { headerRight: PostHeaderPlaceholder },
    // A comment opened from another comment goes above it, since the ids differ. Two routes with
    // the same `commentId` count as one even when their other params differ. Params without a
    // `commentId` would all give the id 'undefined' and so be taken for the same comment.
    getId: ({ params }) => `${(params as SingleCommentParams).commentId}`,
  },
  PollLinking: {
    screen: lazyPart(() => import('@/navigation/deepLinks/PollLinking'), 'PollLinking'),
  },
};
