import type { TopicData } from '@/data/spaces/lockScreenRecords';

const MOST_TOPICS = 5;

export const isSelected = (selected: TopicData[], { id }: TopicData) =>
  selected.some((one) => one.id === id);

/** Takes the topic out, or puts it at the end; null when there is no room left for it. */
export function toggleTopic(selected: TopicData[], topic: TopicData): TopicData[] | null {
  if (isSelected(selected, topic)) return selected.filter(({ id }) => id !== topic.id);
  return selected.length < MOST_TOPICS ? [...selected, topic] : null;
}
