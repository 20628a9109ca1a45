import type { AppStack } from '../createAppStack';
import { NotBuiltYetScreen } from '../NotBuiltYetScreen';
import type { LinkingRoutes } from '../routes';
import { registerScreens, type ScreenTable } from './registerScreens';

const linkingScreens: ScreenTable<LinkingRoutes> = {
  PostLinking: { screen: NotBuiltYetScreen },
  PostCommentLinking: { screen: NotBuiltYetScreen },
  SpaceLinking: { screen: NotBuiltYetScreen, options: { headerShown: false } },
  ChatSpaceLinking: { screen: NotBuiltYetScreen },
  LessonLinking: { screen: NotBuiltYetScreen },
  CourseSectionLinking: { screen: NotBuiltYetScreen },
  ProfileLinking: { screen: NotBuiltYetScreen },
  InvitationLinking: { screen: NotBuiltYetScreen },
  HomeScreenLinking: { screen: NotBuiltYetScreen },
  MessageLinking: { screen: NotBuiltYetScreen },
  ThreadMessageLinking: { screen: NotBuiltYetScreen },
};

/** The screens that links open, for each stack to carry. */
export const LinkingScreensGroup = (Stack: AppStack) => registerScreens(Stack, linkingScreens);
