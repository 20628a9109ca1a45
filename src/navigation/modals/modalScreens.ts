/*
 * Describes the screens of the modal stack: how each is loaded, its title and its header.
 * `ModalNavigator` passes the table to `registerScreens`, and what a screen sets here goes over
 * the options that the navigator gives to all of them. Screens are imported through `lazyPart`, so
 * their code isn't part of this module's own imports. The key is the route's name, while the
 * second argument of `lazyPart` names the export, and the two may differ, as with `ModalPdfScreen`
 * and `PdfScreen`. Where options are spread together, a later one wins over an earlier one with
 * the same key.
 */
import { createElement } from 'react';

import { leftEnd, withCloseButton, withoutBack } from '@/navigation/headerEnds';
import type { ModalRoutes } from '@/routes/routes';
import { NewChatCancelButton } from '@/screens/chat/newChat/NewChatCancelButton';
import { NewChatTitle } from '@/screens/chat/newChat/NewChatTitle';
import { lazyPart } from '@/utils/lazyPart';

import type { ScreenTable } from '../groups/registerScreens';

/**
 * Takes "Done" away as well, since that button stands in the header.
 */
const hidden = { headerShown: false };

/** Takes the place of "Done". */
const withoutDone = { headerRight: () => null };

/** The screens that open over everything else. */
export const modalScreens: ScreenTable<ModalRoutes> = {
  EditProfileScreen: {
    screen: lazyPart(
      () => import('@/screens/hostedEditors/EditProfileScreen'),
      'EditProfileScreen',
    ),
    options: withoutBack,
  },
  ManageBlockedUsersScreen: {
    screen: lazyPart(
      () => import('@/screens/settings/ManageBlockedUsersScreen'),
      'ManageBlockedUsersScreen',
    ),
    title: 'account.blockedUsers',
    options: withoutDone,
  },
  FullScreenVideo: {
    screen: lazyPart(() => import('@/screens/media/FullScreenVideo'), 'FullScreenVideo'),
  },
  NewChatScreen: {
    screen: lazyPart(() => import('@/screens/chat/newChat/NewChatScreen'), 'NewChatScreen'),
    options: {
      ...withoutDone,
      ...leftEnd,
      headerBackVisible: false,
      // `createElement` because a .ts file can't hold JSX. The title is rendered as a component,
      // not called as a function, so it can use hooks of its own.
      headerTitle: () => createElement(NewChatTitle),
      // Has to come after `...leftEnd`, so that it wins over any `headerLeft` from there.
      // `headerBackVisible: false` keeps the native back button from appearing beside it.
      headerLeft: () => createElement(NewChatCancelButton),
    },
  },
  ModalNotificationPreferences: {
    screen: lazyPart(
      () => import('@/screens/notifications/preferences/NotificationPreferencesScreen'),
      'NotificationPreferencesScreen',
    ),
    title: 'notifications.preferences.title',
  },
  ModalNotificationPreferencesDetails: {
    screen: lazyPart(
      () => import('@/screens/notifications/preferences/NotificationPreferencesDetailsScreen'),
      'NotificationPreferencesDetailsScreen',
    ),
  },
  ModalSpaceNotificationsPreferences: {
    screen: lazyPart(
      () => import('@/screens/notifications/preferences/SpaceNotificationsPreferencesScreen'),
      'SpaceNotificationsPreferencesScreen',
    ),
  },
  ModalPdfScreen: {
    screen: lazyPart(() => import('@/screens/media/PdfScreen'), 'PdfScreen'),
    options: { ...leftEnd, headerBackVisible: false },
  },
  EditPostScreen: {
    screen: lazyPart(() => import('@/screens/hostedEditors/EditPostScreen'), 'EditPostScreen'),
    title: 'createPost.editPost',
    options: { ...withoutDone, ...withCloseButton },
  },
  CreatePostImageScreen: {
    screen: lazyPart(
      () => import('@/screens/createImagePost/arrange/CreatePostImageScreen'),
      'CreatePostImageScreen',
    ),
    options: hidden,
  },
  CreatePostImageCaptionScreen: {
    screen: lazyPart(
      () => import('@/screens/createImagePost/caption/CreatePostImageCaptionScreen'),
      'CreatePostImageCaptionScreen',
    ),
    options: hidden,
  },
  ModalMediaGridScreen: {
    screen: lazyPart(() => import('@/screens/media/MediaGridScreen'), 'MediaGridScreen'),
    options: hidden,
  },
  ModalMediaGalleryScreen: {
    screen: lazyPart(
      () => import('@/screens/media/gallery/MediaGalleryScreen'),
      'MediaGalleryScreen',
    ),
    options: hidden,
  },
};
