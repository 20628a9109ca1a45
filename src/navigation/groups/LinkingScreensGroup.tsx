/*
 * Builds the entries for routes that links open and registers them on whichever stack is passed
 * in. Each entry wraps a lazily loaded part in `afterStack`, so a route goes through two stages: a
 * placeholder on the first render, then the real screen once an effect has run. `registerScreens`
 * also gets one `getId` for the whole table, which makes the params of a link, as JSON, the
 * identity of its route.
 */
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';

import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';
import type { LinkingRoutes } from '@/routes/routes';
import { CourseSkeleton } from '@/screens/courses/CourseSkeleton';
import { PostDetailsSkeleton } from '@/screens/posts/PostDetailsSkeleton';
import { lazyPart } from '@/utils/lazyPart';

import type { AppStack } from '../createAppStack';
import { registerScreens, type ScreenTable } from './registerScreens';

/**
 * The screen of a link, which is drawn once its stack stands: it may lead on at once, which a stack
 * that is only just appearing forgets.
 */
function afterStack<Props extends object>(
  Screen: ComponentType<Props & { whileLoading?: ReactNode }>,
  Placeholder: ComponentType = SpaceScreenSkeleton,
) {
  // Each call of `afterStack` makes a new component type, so it belongs at module level, as in the
  // table below. Called during a render, it would remount the screen each time and start again
  // from the placeholder.
  return function LinkScreen(props: Props) {
    const [hasStack, setHasStack] = useState(false);
    // The effect runs after the first commit, and the render it asks for comes after the other
    // effects of that commit, those of the navigators around it included.
    useEffect(() => setHasStack(true), []);
    // The same placeholder goes on as `whileLoading`, so the picture needn't change while the
    // module loads. It stands after the spread and so wins over a prop of that name.
    return hasStack ? <Screen {...props} whileLoading={<Placeholder />} /> : <Placeholder />;
  };
}

const linkingScreens: ScreenTable<LinkingRoutes> = {
  PostLinking: {
    screen: afterStack(
      lazyPart(() => import('../deepLinks/PostLinking'), 'PostLinking'),
      PostDetailsSkeleton,
    ),
  },
  PostCommentLinking: {
    screen: afterStack(
      lazyPart(() => import('../deepLinks/PostCommentLinking'), 'PostCommentLinking'),
      PostDetailsSkeleton,
    ),
  },
  SpaceLinking: {
    screen: afterStack(lazyPart(() => import('../deepLinks/SpaceLinking'), 'SpaceLinking')),
  },
  ChatSpaceLinking: {
    screen: afterStack(lazyPart(() => import('../deepLinks/ChatSpaceLinking'), 'ChatSpaceLinking')),
  },
  LessonLinking: {
    screen: afterStack(
      lazyPart(() => import('../deepLinks/LessonLinking'), 'LessonLinking'),
      CourseSkeleton,
    ),
  },
  CourseSectionLinking: {
    screen: afterStack(
      lazyPart(() => import('../deepLinks/CourseSectionLinking'), 'CourseSectionLinking'),
      CourseSkeleton,
    ),
  },
  ProfileLinking: {
    screen: afterStack(lazyPart(() => import('../deepLinks/ProfileLinking'), 'ProfileLinking')),
  },
  InvitationLinking: {
    screen: afterStack(
      lazyPart(() => import('../deepLinks/InvitationLinking'), 'InvitationLinking'),
    ),
  },
  HomeScreenLinking: {
    screen: afterStack(
      lazyPart(() => import('../deepLinks/HomeScreenLinking'), 'HomeScreenLinking'),
    ),
  },
  MessageLinking: {
    screen: afterStack(lazyPart(() => import('../deepLinks/MessageLinking'), 'MessageLinking')),
  },
  ThreadMessageLinking: {
    screen: afterStack(lazyPart(() => import('../deepLinks/MessageLinking'), 'MessageLinking')),
  },
};

/** A link inside a linked post opens above it, and the same link twice opens once. */
const getId = ({ params }: { params?: object }) => JSON.stringify(params);

/** The screens that links open, for each stack to carry. */
export const LinkingScreensGroup = (Stack: AppStack) =>
  registerScreens(Stack, linkingScreens, { getId });
