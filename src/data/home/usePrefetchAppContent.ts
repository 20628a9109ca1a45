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

import { useKeptHomeFeed } from './keptHomeFeed';
import { useGetHomeApi, useGetHomeBannerApi, useVaroHomeTabs } from './queries';
import { useWelcomeSpaces } from './useWelcomeSpaces';

/** Loads what the first screens after the sign-in show, so that they find it when they draw. */
export function usePrefetchAppContent({ token }: { token: string }) {
  const enabled = token !== '';
  const feed = useGetHomeApi({});
  useKeptHomeFeed(feed.data?.pages[0]);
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
    useVaroHomeTabs({ enabled }),
  ];
  return { isLoading: started.some(({ isLoading }) => isLoading) };
}
