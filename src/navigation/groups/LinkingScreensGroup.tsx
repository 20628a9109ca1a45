import { type ReactNode, useEffect, useState } from 'react';

import type { AppStack } from '../createAppStack';
import { lazyScreen } from '../lazyScreen';
import type { LinkingRoutes } from '../routes';
import { registerScreens, type ScreenTable } from './registerScreens';

const linkingScreens: ScreenTable<LinkingRoutes> = {
  PostLinking: { screen: lazyScreen(() => import('../deepLinks/PostLinking'), 'PostLinking') },
  PostCommentLinking: {
    screen: lazyScreen(() => import('../deepLinks/PostCommentLinking'), 'PostCommentLinking'),
  },
  SpaceLinking: {
    screen: lazyScreen(() => import('../deepLinks/SpaceLinking'), 'SpaceLinking'),
    options: { headerShown: false },
  },
  ChatSpaceLinking: {
    screen: lazyScreen(() => import('../deepLinks/ChatSpaceLinking'), 'ChatSpaceLinking'),
  },
  LessonLinking: {
    screen: lazyScreen(() => import('../deepLinks/LessonLinking'), 'LessonLinking'),
  },
  CourseSectionLinking: {
    screen: lazyScreen(() => import('../deepLinks/CourseSectionLinking'), 'CourseSectionLinking'),
  },
  ProfileLinking: {
    screen: lazyScreen(() => import('../deepLinks/ProfileLinking'), 'ProfileLinking'),
  },
  InvitationLinking: {
    screen: lazyScreen(() => import('../deepLinks/InvitationLinking'), 'InvitationLinking'),
  },
  HomeScreenLinking: {
    screen: lazyScreen(() => import('../deepLinks/HomeScreenLinking'), 'HomeScreenLinking'),
  },
  MessageLinking: {
    screen: lazyScreen(() => import('../deepLinks/MessageLinking'), 'MessageLinking'),
  },
  ThreadMessageLinking: {
    screen: lazyScreen(() => import('../deepLinks/ThreadMessageLinking'), 'ThreadMessageLinking'),
  },
};

/** A link inside a linked post opens above it, and the same link twice opens once. */
const getId = ({ params }: { params?: object }) => JSON.stringify(params);

/**
 * Draws a link's screen once its stack stands. Such a screen may lead on at once, which a stack
 * that is only just appearing forgets.
 */
function AfterStack({ children }: { children: ReactNode }) {
  const [hasStack, setHasStack] = useState(false);
  useEffect(() => setHasStack(true), []);
  return hasStack && children;
}

/** The screens that links open, for each stack to carry. */
export const LinkingScreensGroup = (Stack: AppStack) =>
  registerScreens(Stack, linkingScreens, {
    getId,
    layout: ({ children }) => <AfterStack>{children}</AfterStack>,
  });
