/*
 * Offers the sort orders of a feed in a pill menu and renders nothing while no order is active.
 * The entries are translated by key, the pill shows the active tab's own name, and each entry
 * carries its tab, so the choice needs no lookup.
 */
import { feedSortTabs, type FeedSortTab } from '@/data/posts/feedSort';
import { t } from '@/i18n/translate';

import { PillMenu } from './PillMenu';

type FeedSortMenuProps = {
  activeTab: FeedSortTab | undefined;
  setActiveTab: (tab: FeedSortTab) => void;
};

/** Chooses the order of a feed. */
export function FeedSortMenu({ activeTab, setActiveTab }: FeedSortMenuProps) {
  if (!activeTab) return null;
  return (
    <PillMenu
      text={activeTab.name}
      items={feedSortTabs.map((tab) => ({ key: tab.key, title: t(`feed.${tab.key}`), tab }))}
      activeKey={activeTab.key}
      onSelect={({ tab }) => setActiveTab(tab)}
    />
  );
}
