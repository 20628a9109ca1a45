import { useSetAtom, useStore } from 'jotai';
import { useEffectEvent, useLayoutEffect, useState } from 'react';

import { activeTabAtom, tabBarOffsetAtom, tabsAtom } from '@/data/home/homeAtoms';
import { getMemberHomeTabs } from '@/data/home/homeTabs';
import { useVaroHomeTabs } from '@/data/home/queries';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useIsLate } from '@/utils/useIsLate';

/** Keeps the tabs as the community has put them together; new ones start at the first. */
export function useHomeTabs() {
  const { currentCommunityMember, isAdmin } = useCommunityMemberContext();
  const { data: settings, varoHomeTabs, isLoading } = useVaroHomeTabs();
  const isLate = useIsLate(isLoading);
  const setTabs = useSetAtom(tabsAtom);
  const setActiveTab = useSetAtom(activeTabAtom);
  const store = useStore();
  const setTabBarOffset = useSetAtom(tabBarOffsetAtom);

  const hasOwnTabs =
    settings?.enabled === true &&
    Object.keys(settings.pages ?? {}).length > 0 &&
    (settings.admin_preview_enabled !== true || isAdmin);
  const tabs = hasOwnTabs
    ? varoHomeTabs
    : getMemberHomeTabs(currentCommunityMember?.mobile_home_segments);

  const keepTabs = useEffectEvent(() => {
    if (tabs.length > 0) setTabs(tabs);
  });
  const showFirst = useEffectEvent(() => {
    // Those that come late leave the member where they read.
    const { kind: shownKind } = store.get(activeTabAtom);
    const same = isLate ? tabs.find(({ kind }) => kind === shownKind) : undefined;
    const first = same ?? tabs[0];
    if (!first) return;
    setActiveTab(first);
    setTabBarOffset({ x: 0, animated: false });
  });
  // The pages of custom tabs change with every answer: their pictures have fresh addresses.
  const content = JSON.stringify(tabs);
  useLayoutEffect(() => keepTabs(), [content]);
  const bar = JSON.stringify(tabs.map(({ key, kind, name }) => [key, kind, name]));
  useLayoutEffect(() => showFirst(), [bar]);

  // Before the tabs are known no list is drawn: it would belong to another tab.
  const [isReady, setIsReady] = useState(false);
  useLayoutEffect(() => {
    if (!isLoading || isLate) setIsReady(true);
  }, [isLoading, isLate]);

  return { isLoading, isReady };
}
