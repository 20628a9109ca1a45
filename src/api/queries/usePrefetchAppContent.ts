import { useUserSession } from '@/contexts/UserSessionContext';
import { useChatRoomListWebsocket } from '@/screens/chat/useChatRoomListWebsocket';

import { useGetAllEvents } from './useGetAllEvents';
import { useGetCommunityLinks } from './useGetCommunityLinks';
import { useGetCourseTopics } from './useGetCourseTopics';
import { useGetHomeApi } from './useGetHomeApi';
import { useGetHomeBannerApi } from './useGetHomeBannerApi';
import { useGetSpacesApi } from './useGetSpacesApi';
import { useGetUnreadSpaceNotifications } from './useGetUnreadSpaceNotifications';
import { useNotificationsApi } from './useNotificationsApi';
import { useSearchMembers } from './useSearchMembers';
import { useSpaceSearch } from './useSpaceSearch';
import { useVaroHomeTabs } from './useVaroHomeTabs';
import { useWelcomeSpaces } from './useWelcomeSpaces';

/** Loads what the first screens after the sign-in show, so that they find it when they draw. */
export function usePrefetchAppContent({ token }: { token: string }) {
  const enabled = token !== '';
  const started = [
    useChatRoomListWebsocket({ enabled }),
    useUserSession(),
    useWelcomeSpaces({ enabled }),
    useGetSpacesApi({ enabled }),
    useGetCommunityLinks({ enabled }),
    useGetUnreadSpaceNotifications({ enabled }),
    useGetHomeApi({}),
    useGetHomeBannerApi({ enabled }),
    useSpaceSearch({ spaceType: 'course', enabled }),
    useGetCourseTopics({ enabled }),
    useGetAllEvents({ showPastEvents: false, enabled }),
    useSearchMembers({ enabled, filters: [] }),
    useNotificationsApi({ notificationGroup: 'inbox', enabled }),
    useVaroHomeTabs({ enabled }),
  ];
  return { isLoading: started.some(({ isLoading }) => isLoading) };
}
