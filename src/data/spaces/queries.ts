import { fetchRequest } from '@/api/fetchRequest';
import { handleApiError } from '@/api/handleApiError';
import { asList } from '@/api/query/asList';
import { usePagedList } from '@/api/query/usePagedList';
import { useQuery } from '@/api/query/useQuery';
import {
  getSpaceUrl,
  getSpaceBySlugUrl,
  getSpacesUrl,
  getUnreadSpaceNotificationsUrl,
  getSpaceSearchUrl,
  getCommunityLinks,
  getCourseTopicsUrl,
} from '@/api/urls/spaces';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { t } from '@/i18n/translate';

import type { TopicData } from './lockScreenRecords';
import type { Space, SpaceNotificationDetail, SpaceType, CommunityLink } from './records';

/** The id keeps the caller's type: it is part of the key under which others patch the space. */
export function useGetSpaceApi(spaceId: number | string | null | undefined) {
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;
  const { data, isLoading, refetch, isRefetching } = useQuery(
    ['get-space', communityId, spaceId],
    ({ signal }) => fetchRequest<Space>(getSpaceUrl({ communityId, spaceId }), { signal }, true),
    { retry: 1, enabled: Boolean(communityId && spaceId) },
  );
  return { space: data, isLoading, refetch, isRefetching };
}

type Options = { communityId: number; spaceSlug: string; onError?: (error: Error) => void };

/** The space that an address names. */
export function useGetSpaceBySlugUrl({ communityId, spaceSlug, onError }: Options) {
  const { data, isLoading } = useQuery(
    ['get-space-by-slug', communityId, spaceSlug],
    ({ signal }) =>
      fetchRequest<Space>(getSpaceBySlugUrl({ communityId, spaceSlug }), { signal }, true),
    { enabled: communityId !== 0, onError },
  );
  return { space: data, isLoading };
}

type SpacesOptions = { enabled?: boolean; onError?: (message: string) => void };

/** All spaces of the current community. */
export function useGetSpacesApi({ enabled, onError }: SpacesOptions = { enabled: true }) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { data, isLoading, refetch, isRefetching } = useQuery(
    ['get-spaces', communityId],
    ({ signal }) => fetchRequest<Space[]>(getSpacesUrl({ communityId }), { signal }, true),
    {
      enabled: Boolean(enabled && communityId),
      onError: (error) => {
        onError?.(error.message);
        handleApiError({ errorMessage: t('errors.unableToFetchSpaces') });
      },
    },
  );
  const spaces = data && asList(data);
  return {
    spaces,
    sideBarVisibleSpaces: spaces?.filter((space) => space.show_in_spaces_segment ?? true),
    isLoading,
    refetch,
    isRefetching,
  };
}

/** What is unread in each space. */
export function useGetUnreadSpaceNotifications(
  { enabled }: { enabled?: boolean } = { enabled: true },
) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { data, isLoading, refetch } = useQuery(
    ['get-unread-space-notifications', communityId],
    ({ signal }) =>
      fetchRequest<SpaceNotificationDetail[]>(
        getUnreadSpaceNotificationsUrl({ communityId }),
        { signal },
        true,
      ),
    { enabled: Boolean(enabled && communityId) },
  );
  const details = asList(data);
  const sum = (field: 'unread_notifications_count' | 'unread_content_count') =>
    details.reduce((total, detail) => total + (detail[field] ?? 0), 0);
  return {
    totalUnreadNotificationsCount: sum('unread_notifications_count'),
    totalUnreadContentCount: sum('unread_content_count'),
    spaceNotificationsObject:
      data && Object.fromEntries(details.map((detail) => [detail.id, detail])),
    isLoading,
    refetch,
  };
}

type SpaceSearchOptions = {
  spaceType?: SpaceType;
  activeTopicId?: number | null;
  enabled?: boolean;
  onSuccess?: () => void;
};

export function useSpaceSearch(
  options: SpaceSearchOptions = { spaceType: 'basic', enabled: true },
) {
  const { spaceType, activeTopicId, enabled, onSuccess } = options;
  const communityId = useCommunityContext().currentCommunity?.id;
  const { records, ...list } = usePagedList<Space>(
    ['search-space', communityId, spaceType, activeTopicId],
    (pageParam) =>
      getSpaceSearchUrl({ communityId, pageParam, spaceType: spaceType ?? '', activeTopicId }),
    {
      enabled: Boolean(enabled && spaceType && communityId),
      onSuccess: () => onSuccess?.(),
    },
  );
  return { spaceSearch: records, ...list };
}

export function useGetCommunityLinks({ enabled = true }: { enabled?: boolean } = {}) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { data, isLoading } = useQuery(
    ['get-community-links', communityId],
    ({ signal }) =>
      fetchRequest<CommunityLink[]>(getCommunityLinks({ communityId }), { signal }, true),
    { enabled: enabled && Boolean(communityId) },
  );
  return { links: data && asList(data), isLoading };
}

export function useGetCourseTopics({ enabled = false }: { enabled?: boolean }) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { records, ...list } = usePagedList<TopicData>(
    ['get-course-topics', communityId],
    (pageParam) => getCourseTopicsUrl({ communityId, pageParam }),
    { enabled: enabled && Boolean(communityId) },
  );
  return { courseTopics: records, ...list };
}
