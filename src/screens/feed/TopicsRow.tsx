/*
 * Shows a scrolling row of topic pills, led by one that stands for all topics, after an optional
 * component of the caller. The active topic belongs to the caller, and a press only reports the
 * new id. While loading, placeholders stand in the same kind of row.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';
import type { TopicData } from '@/data/spaces/lockScreenRecords';
import { t } from '@/i18n/translate';

import { Topic } from './Topic';

type TopicsRowProps = {
  topics: TopicData[];
  /** None stands for all topics. */
  activeTopicId: number | undefined;
  setActiveTopicId: (id: number | undefined) => void;
  /** In front of the topics. */
  firstItemComponent?: ReactNode;
  isLoading?: boolean;
};

/** The topics that a list can be narrowed to. */
export function TopicsRow({
  topics,
  activeTopicId,
  setActiveTopicId,
  firstItemComponent,
  isLoading = false,
}: TopicsRowProps) {
  // Comes before the loading check, so a row with neither topics nor a first component stays away
  // even while loading.
  if (topics.length === 0 && !firstItemComponent) return null;
  if (isLoading) return <TopicsRowSkeleton />;

  // Has no id on purpose: it is active when activeTopicId is undefined, and pressing it reports
  // undefined, which lifts the filter. Its key in the list falls back to 0.
  const allTopics: TopicData = { name: t('spaces.all'), admin_only: false };
  // With no topics there is nothing to narrow, so the pill for all is left out too and only the
  // first component remains.
  const shownTopics = topics.length > 0 ? [allTopics, ...topics] : [];
  return (
    <Row>
      {firstItemComponent}
      {shownTopics.map((topic) => (
        <Topic
          key={topic.id ?? 0}
          topic={topic}
          isActive={topic.id === activeTopicId}
          onPress={({ id }) => setActiveTopicId(id)}
        />
      ))}
    </Row>
  );
}

const PLACEHOLDERS = [0, 1, 2, 3, 4];

export const TopicsRowSkeleton = () => (
  <Row>
    {PLACEHOLDERS.map((key) => (
      <Skeleton.Shape key={key} width={82} height={32} borderRadius={16} />
    ))}
  </Row>
);

const Row = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.content}
  >
    {children}
  </ScrollView>
);

/**
 * A ScrollView grows by default; without flexGrow 0 the row would take the free height of a
 * column.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  content: { alignItems: 'center', paddingHorizontal: 20, paddingVertical: 4 },
});
