/*
 * Hooks that read spaces and what belongs to them: unread counts, links, search results and course
 * topics. They hand a cache key, a function that builds the address and the conditions for a
 * request to the shared community hooks, then rename or derive what the screens use. A query that
 * lacks a needed id or type stays switched off instead of sending a request. Answers that should
 * be lists are checked for being one, because the code here filters and sums them.
 */
import { hasRecords } from '@/api/isAnswer';
import { asList } from '@/api/query/asList';
import { hasNoAnswer, isUnreachable } from '@/api/query/noAnswer';
import { retryUpTo } from '@/api/query/retries';
import type { RefetchOptions } from '@/api/query/useQuery';
import { RefusedError } from '@/api/RefusedError';
import {
  getSpaceUrl,
  getSpaceBySlugUrl,
  getSpacesUrl,
  getUnreadSpaceNotificationsUrl,
  getSpaceSearchUrl,
  getCommunityLinks,
  getSpaceLinks,
  getCourseTopicsUrl,
} from '@/api/urls/spaces';
import { useCommunityId } from '@/data/session/useCommunityId';
import {
  useCommunityList,
  useCommunityQuery,
  useCommunityRecord,
} from '@/data/session/useCommunityQuery';

import { getListedSpace } from './getListedSpace';
import { SPACE_KEY, SPACES_KEY, FOUND_SPACES_KEY, UNREAD_SPACES_KEY } from './keys';
import { closeToViewer } from './lock';
import type { TopicData } from './lockScreenRecords';
import type {
  Space,
  SpaceNotificationDetail,
  SpaceType,
  CommunityLink,
  SpaceLinkData,
} from './records';

/** The id is part of the cache key as it is given: refetches by key must pass the same type. */
export function useGetSpaceApi(
  spaceId: number | string | null | undefined,
  /** For who looks at a page that may open the space. */
  watch: RefetchOptions = {},
) {
  // Needed for the lookup in the cached list below; the address function gets its community id as
  // an argument of the same name.
  const communityId = useCommunityId();
  const { data, isLoading, error, refetch, isRefetching } = useCommunityRecord<Space>(
    [SPACE_KEY, spaceId],
    (communityId) => getSpaceUrl({ communityId, spaceId }),
    {
      retry: retryUpTo(1),
      enabled: Boolean(spaceId),
      ...watch,
    },
  );
  // After a refusal the cache may still hold the record from before. It is then shown as closed,
  // with the membership and rights taken away, while other errors leave the data as it was.
  const space = data && error instanceof RefusedError ? closeToViewer(data) : data;
  return {
    space,
    /** For the name and the like: the listed space until the full record has loaded. */
    shownSpace: space ?? getListedSpace(communityId, spaceId),
    isLoading,
    error,
    refetch,
    isRefetching,
  };
}

type Options = { communityId: number; spaceSlug: string; onError?: (error: Error) => void };

/** The space that an address names. */
export function useGetSpaceBySlugUrl({ spaceSlug, ...options }: Options) {
  // The remaining options, `communityId` and `onError`, are passed on as they are.
  const { data, isLoading, isError, error, refetch } = useCommunityRecord<Space>(
    ['get-space-by-slug', spaceSlug],
    (communityId) => getSpaceBySlugUrl({ communityId, spaceSlug }),
    options,
  );
  return {
    space: data,
    isLoading,
    isUnreachable: isUnreachable({ data, isError, error }),
    refetch,
  };
}

type SpacesOptions = { enabled?: boolean; onError?: (message: string) => void };

/** All spaces of the current community. */
export function useGetSpacesApi({ enabled, onError }: SpacesOptions = { enabled: true }) {
  // The default holds only for a call without an argument. With `{}` or just `onError`, `enabled`
  // is undefined and nothing is requested, so such callers must pass `enabled: true`.
  const {
    data: spaces,
    isLoading,
    isError,
    refetch,
    isRefetching,
  } = useCommunityQuery<Space[]>([SPACES_KEY], (communityId) => getSpacesUrl({ communityId }), {
    enabled: Boolean(enabled),
    isAnswer: Array.isArray,
    failure: 'errors.unableToFetchSpaces',
    onError: (error) => onError?.(error.message),
  });
  // A space without `show_in_spaces_segment` stays visible in the side bar; only an explicit false
  // hides it.
  return {
    spaces,
    sideBarVisibleSpaces: spaces?.filter((space) => space.show_in_spaces_segment ?? true),
    isLoading,
    hasFailed: hasNoAnswer({ data: spaces, isError }),
    refetch,
    isRefetching,
  };
}

/** What is unread in each space. */
export function useGetUnreadSpaceNotifications(
  { enabled }: { enabled?: boolean } = { enabled: true },
) {
  const { data, isLoading, refetch } = useCommunityQuery<SpaceNotificationDetail[]>(
    [UNREAD_SPACES_KEY],
    (communityId) => getUnreadSpaceNotificationsUrl({ communityId }),
    { enabled: Boolean(enabled), isAnswer: Array.isArray },
  );
  const details = asList(data);
  // A count that is no number adds 0 instead of turning the total into NaN: 2, 4 and `{}` give 6.
  const sum = (field: 'unread_notifications_count' | 'unread_content_count') =>
    details.reduce((total, detail) => total + (Number(detail[field]) || 0), 0);
  // The object is keyed by space id and stays undefined until there is data, so a caller can tell
  // "not known yet" from "nothing unread"; the totals are plain numbers either way.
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

/**
 * As the default is replaced as a whole, a caller that passes options must name both `spaceType`
 * and `enabled`, or no search is sent.
 */
export function useSpaceSearch(
  options: SpaceSearchOptions = { spaceType: 'basic', enabled: true },
) {
  const { spaceType, activeTopicId, enabled, onSuccess } = options;
  // Type and topic are part of the key, so each combination keeps its own list, and a change of
  // topic does not mix the results of two searches.
  const { records, ...list } = useCommunityList<Space>(
    [FOUND_SPACES_KEY, spaceType, activeTopicId],
    (communityId, pageParam) =>
      getSpaceSearchUrl({ communityId, pageParam, spaceType: spaceType ?? '', activeTopicId }),
    {
      enabled: Boolean(enabled && spaceType),
      onSuccess: () => onSuccess?.(),
    },
  );
  return { spaceSearch: records, ...list };
}

/**
 * Here the default belongs to the field itself, so `{}` still requests the links, unlike the
 * options of `useGetSpacesApi`.
 */
export function useGetCommunityLinks({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, isLoading } = useCommunityQuery<CommunityLink[]>(
    ['get-community-links'],
    (communityId) => getCommunityLinks({ communityId }),
    { enabled, isAnswer: Array.isArray },
  );
  return { links: data, isLoading };
}

export function useGetSpaceLinks(spaceId: number | null | undefined) {
  // The empty string for a missing id only satisfies the address function's type, since the query
  // is switched off without an id.
  const { data, isLoading, refetch, isRefetching } = useCommunityQuery<{
    records?: SpaceLinkData[];
  }>(
    ['get-space-links', spaceId],
    (communityId) => getSpaceLinks({ communityId, spaceId: spaceId ?? '' }),
    { enabled: Boolean(spaceId), isAnswer: hasRecords },
  );
  // `spaceLinks` is the whole answer; the links themselves are in its `records`.
  return { spaceLinks: data, isLoading, refetch, isRefetching };
}

/**
 * Off unless asked for: a caller has to pass `enabled: true` to load the topics.
 */
export function useGetCourseTopics({ enabled = false }: { enabled?: boolean }) {
  const { records, ...list } = useCommunityList<TopicData>(
    ['get-course-topics'],
    (communityId, pageParam) => getCourseTopicsUrl({ communityId, pageParam }),
    { enabled },
  );
  return { courseTopics: records, ...list };
}
