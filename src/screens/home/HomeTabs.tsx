import { useAtomValue } from 'jotai';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LargeHeaderContext } from '@/components/lists/ListWithHeaders';
import { activeTabAtom, tabsAtom } from '@/data/home/homeAtoms';
import type { HomeTabDescriptor } from '@/data/home/homeTabs';
import type { HomeTabKind } from '@/data/session/records';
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

/** Custom pages differ from each other; of every other kind there is one list. */
const getListKey = ({ kind, key }: HomeTabDescriptor) => (kind === 'custom' ? `page-${key}` : kind);

const LISTS: HomeTabKind[] = ['feed', 'courses', 'events', 'members', 'spaces'];

/**
 * A list that was opened once stays built: coming back to it takes no time and finds it as it was.
 * Whole screens end: the ranking is asked for anew, and what a custom page embeds doesn't play on.
 */
export function HomeTabs() {
  const chosenTab = useAtomValue(activeTabAtom);
  // Its page may have changed since it was chosen.
  const activeTab = useAtomValue(tabsAtom).find(({ key }) => key === chosenTab.key) ?? chosenTab;
  const activeKey = getListKey(activeTab);
  const [opened, setOpened] = useState([activeTab]);
  const [scrolledKeys, setScrolledKeys] = useState<string[]>([]);

  if (!opened.includes(activeTab)) {
    const isBuilt = opened.some((tab) => getListKey(tab) === activeKey);
    setOpened(
      isBuilt
        ? opened.map((tab) => (getListKey(tab) === activeKey ? activeTab : tab))
        : [...opened, activeTab],
    );
  }

  const kept = opened.filter((tab) => LISTS.includes(tab.kind) || tab === activeTab);

  const noteScrolling: NoteScrolling = (tab, isScrolled) => {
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
        {kept.map((tab) => (
          <Layer key={getListKey(tab)} isShown={getListKey(tab) === activeKey}>
            <TabList tab={tab} noteScrolling={noteScrolling} />
          </Layer>
        ))}
      </View>
    </>
  );
}

type NoteScrolling = (tab: HomeTabDescriptor, isScrolled: boolean) => void;

type TabProps = { tab: HomeTabDescriptor; noteScrolling: NoteScrolling };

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
