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
 * Lists stay built: coming back to one takes no time and finds it as it was. Whole screens end: the
 * ranking is asked for anew, and what a custom page embeds doesn't play on.
 */
const LISTS: HomeTabKind[] = ['feed', 'courses', 'events', 'members', 'spaces'];

/** How long nothing may have moved before another list is built, and how often that is looked at. */
const PAUSE_MS = 1000;
const LOOK_EVERY_MS = 250;

/**
 * The tab in view and all whose lists are built. While the member reads, those of the other tabs are
 * built one by one out of sight: their first opening then takes a slow phone a tenth of a second in
 * place of four tenths.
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

/** Does the next task, if there is one, in a pause of the scrolling that it is told of. */
function useInPause(task: string | undefined, perform: (task: string) => void) {
  const navigation = useNavigation();
  const movedAt = useRef(0);
  const start = useEffectEvent(perform);

  useEffect(() => {
    if (!task) return undefined;
    // The start counts, too: what it sets off goes first.
    if (movedAt.current === 0) movedAt.current = Date.now();
    const timer = setInterval(() => {
      if (Date.now() - movedAt.current < PAUSE_MS || !navigation.isFocused()) return;
      clearInterval(timer);
      // A tap goes before what is under way.
      startTransition(() => start(task));
    }, LOOK_EVERY_MS);
    return () => clearInterval(timer);
  }, [task, navigation]);

  return () => {
    movedAt.current = Date.now();
  };
}
