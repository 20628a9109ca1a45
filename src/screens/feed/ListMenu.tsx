/*
 * Turns a list's tabs into the entries of a pill menu, with the names shown as given. Each entry
 * keeps its whole tab, so setActiveTab receives the caller's own type.
 */
import { PillMenu } from './PillMenu';

type ListTab<Key extends string = string> = { key: Key; name: string };

type ListMenuProps<Tab extends ListTab> = {
  tabs: readonly Tab[];
  activeTab: Tab;
  setActiveTab: (tab: Tab) => void;
};

/** Chooses one of a list's tabs. */
export function ListMenu<Tab extends ListTab>({
  tabs,
  activeTab,
  setActiveTab,
}: ListMenuProps<Tab>) {
  return (
    <PillMenu
      text={activeTab.name}
      items={tabs.map((tab) => ({ key: tab.key, title: tab.name, tab }))}
      activeKey={activeTab.key}
      onSelect={({ tab }) => setActiveTab(tab)}
    />
  );
}
