import { useAtom } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { activeFeedSortTabAtom, activeTopicAtom } from '@/data/home/homeAtoms';
import type { HomeTabDescriptor } from '@/data/home/homeTabs';
import { feedSortTabs } from '@/data/posts/feedSort';
import type { HomeTabKind } from '@/data/session/records';
import { useGetCourseTopics, useGetSpacesApi } from '@/data/spaces/queries';
import { FeedSortMenu } from '@/screens/feed/FeedSortMenu';
import { TopicsRow } from '@/screens/feed/TopicsRow';
import { MemberListHeader } from '@/screens/members/filters/MemberListHeader';

import { useIsActiveKind } from '../tabs/useIsActiveKind';
import { EventsMenus } from './EventsMenus';
import { HomeTabBar } from './HomeTabBar';
import { HomeWelcomeBanner } from './HomeWelcomeBanner';

/** The home tabs, and below them what the list's own one lets the member choose. */
export function HomeLargeHeaderSubtitle({ tab }: { tab: HomeTabDescriptor }) {
  const [isBannerClosed, setIsBannerClosed] = useState(false);
  return (
    <View style={styles.column}>
      <HomeTabBar ownTab={tab} />
      <Controls kind={tab.kind} />
      {tab.kind === 'feed' && (
        <HomeWelcomeBanner isClosed={isBannerClosed} onClose={() => setIsBannerClosed(true)} />
      )}
    </View>
  );
}

function Controls({ kind }: { kind: HomeTabKind }) {
  switch (kind) {
    case 'feed':
      return (
        <View style={styles.row}>
          <FeedSort />
        </View>
      );
    case 'courses':
      return <CourseTopics />;
    case 'events':
      return (
        <View style={styles.row}>
          <EventsMenus />
        </View>
      );
    case 'members':
      return <MemberFilters />;
    default:
      return null;
  }
}

function FeedSort() {
  const [sort, setSort] = useAtom(activeFeedSortTabAtom);
  return <FeedSortMenu activeTab={sort ?? feedSortTabs[0]} setActiveTab={setSort} />;
}

function CourseTopics() {
  const [activeTopicId, setActiveTopicId] = useAtom(activeTopicAtom);
  const { courseTopics, isLoading } = useGetCourseTopics({
    enabled: useIsActiveKind('courses'),
  });
  return (
    <TopicsRow
      topics={courseTopics}
      isLoading={isLoading}
      activeTopicId={activeTopicId}
      setActiveTopicId={setActiveTopicId}
    />
  );
}

function MemberFilters() {
  const { spaces } = useGetSpacesApi({ enabled: useIsActiveKind('members') });
  return (
    <View>
      <MemberListHeader spaces={spaces} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12, paddingBottom: 8 },
  row: { flexDirection: 'row', paddingHorizontal: 20 },
});
