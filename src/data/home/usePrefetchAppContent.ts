import { useChatRoomListWebsocket } from '@/data/chat/queries';
import { useGetAllEvents } from '@/data/events/queries';
import { useSearchMembers } from '@/data/members/queries';
import { useNotificationsApi } from '@/data/notifications/queries';
import { useUserSession } from '@/data/session/UserSessionContext';
import {
  useGetCommunityLinks,
  useGetCourseTopics,
  useGetSpacesApi,
  useGetUnreadSpaceNotifications,
  useSpaceSearch,
} from '@/data/spaces/queries';

import { useKeptHome } from './keptHome';
import { useGetHomeApi, useGetHomeBannerApi, useVaroHomeTabs } from './queries';
import { useWelcomeSpaces } from './useWelcomeSpaces';

/** Prefetches what the first screens after the sign-in show. */
export function usePrefetchAppContent({ token }: { token: string }) {
  const enabled = token !== '';
  const feed = useGetHomeApi({});
  const tabs = useVaroHomeTabs({ enabled });
  useKeptHome({ feedPage: feed.data?.pages[0], tabs: tabs.data });
  const started = [
    useChatRoomListWebsocket({ enabled }),
    useUserSession(),
    useWelcomeSpaces({ enabled }),
    useGetSpacesApi({ enabled }),
    useGetCommunityLinks({ enabled }),
    useGetUnreadSpaceNotifications({ enabled }),
    feed,
    useGetHomeBannerApi({ enabled }),
    useSpaceSearch({ spaceType: 'course', enabled }),
    useGetCourseTopics({ enabled }),
    useGetAllEvents({ showPastEvents: false, enabled }),
    useSearchMembers({ enabled, filters: [] }),
    useNotificationsApi({ notificationGroup: 'inbox', enabled }),
    tabs,
  ];
  return { isLoading: started.some(({ isLoading }) => isLoading) };
}
