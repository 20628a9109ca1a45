/*
 * Reads the topics of one space or of all spaces as paged lists, each under its own cache key, and
 * renames the records for the caller.
 */
import { getAllTopicsUrl, getTopicsUrl } from '@/api/urls/spaces';
import { useCommunityList } from '@/data/session/useCommunityQuery';

import type { TopicData } from './lockScreenRecords';

export function useGetTopics({ spaceId }: { spaceId: number | string | null | undefined }) {
  // The id is tested as a number because it may arrive as text: "0" would count as true by itself,
  // but `Number` makes it 0, and text that is no number becomes NaN. Neither sends a request.
  const { records, ...list } = useCommunityList<TopicData>(
    ['get-topics', spaceId],
    (communityId, pageParam) => getTopicsUrl({ communityId, spaceId, pageParam }),
    { enabled: Boolean(Number(spaceId)) },
  );
  return { topics: records, ...list };
}

/** The topics of all spaces. */
export function useGetAllTopics() {
  const { records, ...list } = useCommunityList<TopicData>(
    ['get-all-topics'],
    (communityId, pageParam) => getAllTopicsUrl({ communityId, pageParam }),
  );
  return { topics: records, ...list };
}
