/*
 * Describes the routes of the root stack as data: which component a route shows, loaded through
 * `lazyPart`, and what its header looks like. `registerScreens` starts from the common header
 * options, with `title` translated, and lays `options` over them, so the literal 'Oops!' replaces
 * the empty title that an entry without `title` would get. The `getId` of an entry counts only
 * while `registerScreens` is given none for the whole table, since that one is spread last.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { createElement } from 'react';

import type { RootOnlyRoutes } from '@/routes/routes';
import { HeaderLeft } from '@/screens/shared/header/HeaderLeft';
import { HeaderRight } from '@/screens/shared/header/HeaderRight';
import { lazyPart } from '@/utils/lazyPart';

import type { ScreenTable } from './registerScreens';

/**
 * Two routes below share this component, `ModalNavigator` and `FullScreenModalNavigator`. They
 * differ only in their options, so a change inside the navigator shows in both presentations.
 */
const ModalNavigator = lazyPart(() => import('../modals/ModalNavigator'), 'ModalNavigator');

/**
 * `satisfies` checks the object and keeps 'modal' as a literal type. As a plain constant its
 * `presentation` would widen to string, which the table's `options` don't accept. The header is
 * off for the navigator as a whole.
 */
const modal = { presentation: 'modal', headerShown: false } satisfies NativeStackNavigationOptions;
const fullScreenModal = {
  presentation: 'fullScreenModal',
  headerShown: false,
} satisfies NativeStackNavigationOptions;

/** The screens above the tabs that no other stack has. */
export const rootScreens: ScreenTable<Omit<RootOnlyRoutes, 'Root'>> = {
  NotFound: {
    screen: lazyPart(() => import('@/screens/fallback/NotFoundScreen'), 'NotFoundScreen'),
    options: { title: 'Oops!' },
  },
  CommunityNotFound: {
    screen: lazyPart(
      () => import('@/screens/fallback/CommunityNotFoundScreen'),
      'CommunityNotFoundScreen',
    ),
    options: { title: 'Community not found' },
  },
  ProfileNotCreatedScreen: {
    screen: lazyPart(
      () => import('@/screens/fallback/ProfileNotCreatedScreen'),
      'ProfileNotCreatedScreen',
    ),
    options: {
      // The element is created without props, so what the stack passes to `headerLeft`, such as a
      // tint colour, doesn't reach `HeaderLeft`. As an element it is also a component of its own,
      // where hooks may run.
      headerLeft: () => createElement(HeaderLeft),
      headerRight: () => createElement(HeaderRight),
    },
  },
  CompleteProfileInAppScreen: {
    screen: lazyPart(
      () => import('@/screens/webPages/CompleteProfileInAppScreen'),
      'CompleteProfileInAppScreen',
    ),
    title: 'authentication.createProfile',
    options: { headerBackVisible: false, headerTitleAlign: 'left' },
  },
  // Here, because a tab's screens can be thrown out unasked, with what is written in them.
  CreatePostScreen: {
    screen: lazyPart(() => import('@/screens/createPost/CreatePostScreen'), 'CreatePostScreen'),
    title: 'createPost.title',
  },
  EditCommentScreen: {
    screen: lazyPart(
      () => import('@/screens/hostedEditors/EditCommentScreen'),
      'EditCommentScreen',
    ),
  },
  ModalNavigator: { screen: ModalNavigator, options: modal },
  CreateContentModalNavigator: {
    screen: lazyPart(
      () => import('../modals/CreateContentModalNavigator'),
      'CreateContentModalNavigator',
    ),
    options: fullScreenModal,
  },
  FullScreenModalNavigator: { screen: ModalNavigator, options: fullScreenModal },
  PaywallScreen: {
    screen: lazyPart(() => import('@/screens/webPages/PaywallScreen'), 'PaywallScreen'),
    // A link to another address, such as that of a coupon, leaves the page in front as it is.
    getId: ({ params }) => JSON.stringify(params),
    options: { title: 'Paywall' },
  },
  CTAWebviewScreen: {
    screen: lazyPart(() => import('@/screens/webPages/CTAWebviewScreen'), 'CTAWebviewScreen'),
  },
  LiveStreamWebViewScreen: {
    screen: lazyPart(
      () => import('@/screens/webPages/LiveStreamWebViewScreen'),
      'LiveStreamWebViewScreen',
    ),
    options: { headerShown: false },
  },
};
