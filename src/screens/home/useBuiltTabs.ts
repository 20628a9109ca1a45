import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';

import { activeTabAtom, tabsAtom } from '@/data/home/homeAtoms';
import type { HomeTabDescriptor } from '@/data/home/homeTabs';
import type { HomeTabKind } from '@/data/session/records';

/** Custom pages differ from each other; of every other kind there is one list. */
export const getListKey = ({ kind, key }: HomeTabDescriptor) =>
  kind === 'custom' ? `page-${key}` : kind;

/**
 * The kinds of tabs that stay mounted, so that returning to one is instant. Others are unmounted:
 * the ranking is refetched each time, and embeds of a custom page must stop playing.
 */
const LISTS: HomeTabKind[] = ['feed', 'courses', 'events', 'members', 'spaces'];

/** The pause in scrolling after which another list is built, and how often to check for it. */
const PAUSE_MS = 1000;
const LOOK_EVERY_MS = 250;

/**
 * The tab in view and all tabs whose lists are built. Those of the other tabs are built ahead, one
 * by one, while the member reads: opening one for the first time then takes a slow phone a tenth of
 * a second instead of four.
 */
export function useBuiltTabs() {
  const tabs = useAtomValue(tabsAtom);
  const chosenTab = useAtomValue(activeTabAtom);
  // Its page may have changed since it was chosen.
  const activeTab = tabs.find(({ key }) => key === chosenTab.key) ?? chosenTab;
  const activeKey = getListKey(activeTab);
  const lists = tabs.filter(({ kind }) => LISTS.includes(kind));

  const [builtKeys, setBuiltKeys] = useState([activeKey]);
  const build = (key: string) =>
    setBuiltKeys((keys) => (keys.includes(key) ? keys : [...keys, key]));
  if (!builtKeys.includes(activeKey)) build(activeKey);

  const nextKey = lists.map(getListKey).find((key) => !builtKeys.includes(key));
  const noteScroll = useInPause(nextKey, build);

  const builtTabs = builtKeys.flatMap((key) =>
    key === activeKey ? activeTab : (lists.find((tab) => getListKey(tab) === key) ?? []),
  );
  return { activeTab, builtTabs, noteScroll };
}

/** Performs the next task once scrolling has paused. Gives the function to call on each scroll. */
function useInPause(task: string | undefined, perform: (task: string) => void) {
  const navigation = useNavigation();
  const movedAt = useRef(0);
  const start = useEffectEvent(perform);

  useEffect(() => {
    if (!task) return undefined;
    // Counts the start as scrolling: its own work goes first.
    if (movedAt.current === 0) movedAt.current = Date.now();
    const timer = setInterval(() => {
      if (Date.now() - movedAt.current < PAUSE_MS || !navigation.isFocused()) return;
      clearInterval(timer);
      // A transition, so that a tap can interrupt it.
      startTransition(() => start(task));
    }, LOOK_EVERY_MS);
    return () => clearInterval(timer);
  }, [task, navigation]);

  return () => {
    movedAt.current = Date.now();
  };
}
