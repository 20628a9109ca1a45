import { RetryView } from '@/components/containers/RetryView';
import { useGetTopics } from '@/data/spaces/topics';

import { TopicSelectionTemplate, type TopicSelection } from './TopicSelectionTemplate';

/** Offers the topics of a space, inside a sheet. */
export function TopicSelectionScreen({
  spaceId,
  ...selection
}: TopicSelection & { spaceId: number | undefined }) {
  const { topics, hasFailed, refetch } = useGetTopics({ spaceId });
  if (hasFailed) return <RetryView onRetry={() => void refetch()} />;
  return <TopicSelectionTemplate topics={topics} {...selection} />;
}
