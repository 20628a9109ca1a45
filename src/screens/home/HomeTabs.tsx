import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { forgetUnshownAnswers } from '@/api/query/forgetUnshownAnswers';
import { ErrorBoundary } from '@/components/containers/ErrorBoundary';
import { LargeHeaderContext } from '@/components/lists/ListWithHeaders';
import type { HomeTabDescriptor } from '@/data/home/homeTabs';
import { keepPlaceInFeed } from '@/data/home/keptHome';
import { useCommunityId } from '@/data/session/useCommunityId';
import { Layer } from '@/device/layer/Layer';

import { HomeSmallHeader } from './header/HomeSmallHeader';
import { HomeList } from './HomeList';
import { LevelGlow } from './LevelGlow';
import { useCoursesDirectoryConfig } from './tabs/useCoursesDirectoryConfig';
import { useEventsDirectoryConfig } from './tabs/useEventsDirectoryConfig';
import { useHomeFeedConfig } from './tabs/useHomeFeedConfig';
import { useMembersDirectoryConfig } from './tabs/useMembersDirectoryConfig';
import { useSpacesDirectoryConfig } from './tabs/useSpacesDirectoryConfig';
import { getWholeScreenConfig } from './tabs/wholeScreens';
import { getListKey, useBuiltTabs } from './useBuiltTabs';

/** One list above the other, below a bar that they share. */
export function HomeTabs() {
  const communityId = useCommunityId();
  const { activeTab, builtTabs, noteScroll } = useBuiltTabs();
  const activeKey = getListKey(activeTab);
  const [scrolledKeys, setScrolledKeys] = useState<string[]>([]);

  const noteScrolling: NoteScrolling = (tab, isScrolled) => {
    if (isScrolled) keepPlaceInFeed(communityId);
    const key = getListKey(tab);
    setScrolledKeys((keys) => [
      ...keys.filter((other) => other !== key),
      ...(isScrolled ? [key] : []),
    ]);
  };

  const isLeaderboard = activeTab.kind === 'leaderboard';
  return (
    <>
      {isLeaderboard && <LevelGlow />}
      <LargeHeaderContext value={scrolledKeys.includes(activeKey)}>
        <HomeSmallHeader backgroundColor={isLeaderboard ? 'transparent' : undefined} />
      </LargeHeaderContext>
      <View style={styles.lists}>
        {builtTabs.map((tab) => (
          <Layer key={getListKey(tab)} isShown={getListKey(tab) === activeKey}>
            <ErrorBoundary record={tab} onRetry={forgetUnshownAnswers}>
              <TabList tab={tab} noteScrolling={noteScrolling} onScroll={noteScroll} />
            </ErrorBoundary>
          </Layer>
        ))}
      </View>
    </>
  );
}

type NoteScrolling = (tab: HomeTabDescriptor, isScrolled: boolean) => void;

type TabProps = {
  tab: HomeTabDescriptor;
  noteScrolling: NoteScrolling;
  onScroll: () => void;
};

const TabList = memo(function TabList(props: TabProps) {
  switch (props.tab.kind) {
    case 'feed':
      return <Feed {...props} />;
    case 'courses':
      return <Courses {...props} />;
    case 'events':
      return <Events {...props} />;
    case 'members':
      return <Members {...props} />;
    case 'spaces':
      return <Spaces {...props} />;
    default:
      return <HomeList {...props} config={getWholeScreenConfig(props.tab)} />;
  }
});

const Feed = (props: TabProps) => <HomeList {...props} config={useHomeFeedConfig()} />;
const Courses = (props: TabProps) => <HomeList {...props} config={useCoursesDirectoryConfig()} />;
const Events = (props: TabProps) => <HomeList {...props} config={useEventsDirectoryConfig()} />;
const Members = (props: TabProps) => <HomeList {...props} config={useMembersDirectoryConfig()} />;
const Spaces = (props: TabProps) => <HomeList {...props} config={useSpacesDirectoryConfig()} />;

const styles = StyleSheet.create({ lists: { flex: 1 } });
