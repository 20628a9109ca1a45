import { type ReactNode, useEffect, useState } from 'react';

import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';
import type { LinkingRoutes } from '@/routes/routes';
import { inBoundary } from '@/screens/shared/inBoundary';
import { lazyPart } from '@/utils/lazyPart';

import type { AppStack } from '../createAppStack';
import { registerScreens, type ScreenTable } from './registerScreens';

const linkingScreens: ScreenTable<LinkingRoutes> = {
  PostLinking: { screen: lazyPart(() => import('../deepLinks/PostLinking'), 'PostLinking') },
  PostCommentLinking: {
    screen: lazyPart(() => import('../deepLinks/PostCommentLinking'), 'PostCommentLinking'),
  },
  SpaceLinking: {
    screen: lazyPart(() => import('../deepLinks/SpaceLinking'), 'SpaceLinking'),
  },
  ChatSpaceLinking: {
    screen: lazyPart(() => import('../deepLinks/ChatSpaceLinking'), 'ChatSpaceLinking'),
  },
  LessonLinking: {
    screen: lazyPart(() => import('../deepLinks/LessonLinking'), 'LessonLinking'),
  },
  CourseSectionLinking: {
    screen: lazyPart(() => import('../deepLinks/CourseSectionLinking'), 'CourseSectionLinking'),
  },
  ProfileLinking: {
    screen: lazyPart(() => import('../deepLinks/ProfileLinking'), 'ProfileLinking'),
  },
  InvitationLinking: {
    screen: lazyPart(() => import('../deepLinks/InvitationLinking'), 'InvitationLinking'),
  },
  HomeScreenLinking: {
    screen: lazyPart(() => import('../deepLinks/HomeScreenLinking'), 'HomeScreenLinking'),
  },
  MessageLinking: {
    screen: lazyPart(() => import('../deepLinks/MessageLinking'), 'MessageLinking'),
  },
  ThreadMessageLinking: {
    screen: lazyPart(() => import('../deepLinks/MessageLinking'), 'MessageLinking'),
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
  return hasStack ? children : <SpaceScreenSkeleton />;
}

/** The screens that links open, for each stack to carry. */
export const LinkingScreensGroup = (Stack: AppStack) =>
  registerScreens(Stack, linkingScreens, {
    getId,
    layout: ({ children, ...screen }) =>
      inBoundary({ ...screen, children: <AfterStack>{children}</AfterStack> }),
  });
