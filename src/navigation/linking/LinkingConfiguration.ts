import type { LinkingOptions } from '@react-navigation/native';

import { captureException } from '@/config/crashReporting/crashReporting';
import { hasAvailablePath } from '@/data/links/availablePaths';
import { getCommunitySlugFromLink } from '@/data/links/linkedCommunity';
import { openOutside } from '@/data/links/openOutside';
import { getLaunchLink, onIncomingLink } from '@/device/incomingLinks/incomingLinks';
import type { RootRoutes } from '@/routes/routes';

import { addLinkBreadcrumb } from './breadcrumb';
import { handleEmailKovaloUrl, isEmailTrackingUrl } from './emailLinks';
import { handleAppUrl } from './handleAppUrl';
import { prefixes } from './prefixes';

/**
 * Which addresses open the app, and on which screens. `getLinkTarget` reads it in the navigation
 * container's place: in a browser the container would write each screen's path into the address
 * bar, and everywhere it would hand a link's whole query to the screen.
 */
export const LinkingConfiguration = {
  prefixes,
  config: {
    initialRouteName: 'Root',
    screens: {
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
      MessageLinking: '/messages/:chatRoomUuid/:messageId/:communitySlug',
      ThreadMessageLinking: '/messages/:chatRoomUuid/:messageId/:threadId/:communitySlug',
      NotFound: '*',
    },
  },

  /** The address that opened the app, as one of the paths above. */
  async getInitialURL() {
    try {
      const url = await getLaunchLink();
      if (!url) return null;
      addLinkBreadcrumb(`[INITIAL] App opened with URL | URL: ${url}`);
      return (await rewrite(url)) ?? null;
    } catch (error) {
      captureException(error);
      return null;
    }
  },

  /** Gives the listener each address that reaches the running app, rewritten in the same way. */
  subscribe: (listener) =>
    onIncomingLink(async (url) => {
      try {
        const link = await rewrite(url);
        if (link) listener(link);
      } catch (error) {
        captureException(error);
      }
    }),
} satisfies LinkingOptions<RootRoutes>;

/** An address that no screen shows opens in the browser. */
async function rewrite(url: string): Promise<string | undefined> {
  if (isEmailTrackingUrl(url)) return handleEmailKovaloUrl({ url });
  if (hasAvailablePath(url)) {
    return handleAppUrl({ url, communitySlug: getCommunitySlugFromLink(url) });
  }
  await openOutside(url);
  return undefined;
}
