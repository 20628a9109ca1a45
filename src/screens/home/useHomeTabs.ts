import { useSetAtom, useStore } from 'jotai';
import { useEffectEvent, useLayoutEffect, useState } from 'react';

import { activeTabAtom, tabBarOffsetAtom, tabsAtom } from '@/data/home/homeAtoms';
import { getMemberHomeTabs } from '@/data/home/homeTabs';
import { useVaroHomeTabs } from '@/data/home/queries';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useIsLate } from '@/utils/useIsLate';

/** Stores the tabs that the community has set up, and shows the first one when they change. */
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
    // When the tabs come late, the member keeps the tab that they are reading.
    const { kind: shownKind } = store.get(activeTabAtom);
    const same = isLate ? tabs.find(({ kind }) => kind === shownKind) : undefined;
    const first = same ?? tabs[0];
    if (!first) return;
    setActiveTab(first);
    setTabBarOffset({ x: 0, animated: false });
  });
  // Custom pages change with every answer, since their pictures get new addresses. So only a change
  // of the bar itself leads to the first tab.
  const content = JSON.stringify(tabs);
  useLayoutEffect(() => keepTabs(), [content]);
  const bar = JSON.stringify(tabs.map(({ key, kind, name }) => [key, kind, name]));
  useLayoutEffect(() => showFirst(), [bar]);

  // No list is drawn before the tabs are known, as it might belong to none of them.
  const [isReady, setIsReady] = useState(false);
  useLayoutEffect(() => {
    if (!isLoading || isLate) setIsReady(true);
  }, [isLoading, isLate]);

  return { isLoading, isReady };
}
