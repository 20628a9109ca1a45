import { useUserSession } from '@/data/session/UserSessionContext';
import { useChatRoomListWebsocket } from '@/data/chat/useChatRoomListWebsocket';

import { useGetAllEvents } from '@/data/events/queries';
import { useGetCommunityLinks } from '@/data/spaces/queries';
import { useGetCourseTopics } from '@/data/spaces/queries';
import { useGetHomeApi } from './queries';
import { useGetHomeBannerApi } from './queries';
import { useGetSpacesApi } from '@/data/spaces/queries';
import { useGetUnreadSpaceNotifications } from '@/data/spaces/queries';
import { useNotificationsApi } from '@/data/notifications/queries';
import { useSearchMembers } from '@/data/members/queries';
import { useSpaceSearch } from '@/data/spaces/queries';
import { useVaroHomeTabs } from './queries';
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
