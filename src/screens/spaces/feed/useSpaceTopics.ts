import { useState } from 'react';

import { useGetTopics } from '@/data/spaces/topics';

/** The topics of a space and the one that its feed is narrowed to; none stands for all. */
export function useSpaceTopics({ spaceId }: { spaceId: number | string }) {
  const { topics, isLoading, refetch } = useGetTopics({ spaceId });
  const [activeTopicId, setActiveTopicId] = useState<number>();
  return {
    topics,
    isLoadingTopics: isLoading,
    refetchTopics: refetch,
    activeTopicId,
    setActiveTopicId,
  };
}
