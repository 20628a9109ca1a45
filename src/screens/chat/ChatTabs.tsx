import { AgentIcon } from '@/components/icons/AgentIcon';
import { TabBar, type Tab } from '@/components/tabBars/TabBar';
import { getBrandLabel } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

type ChatTabsProps = {
  activeTab: Tab;
  onTabPress: (tab: Tab) => void;
  /** Chats with agents that have something new. */
  unreadAgentChatsCount?: number;
};

/** Members on one side, the community's agents on the other. */
export function ChatTabs({ activeTab, onTabPress, unreadAgentChatsCount = 0 }: ChatTabsProps) {
  const theme = useTheme();
  const { background, invertedLabels, labels } = theme;
  const activeLabel =
    getBrandLabel(theme, background.button || background.brand) || invertedLabels.primary;
  const iconColor = activeTab.key === 'agents' ? activeLabel : labels.secondary;
  const agents = t('messages.agents');
  return (
    <TabBar
      tabs={[
        { key: 'inbox', name: t('messages.inbox') },
        { key: 'agents', name: agents, icon: <AgentIcon size={14} stroke={iconColor} /> },
      ]}
      activeTab={activeTab}
      onTabPress={({ key, name }) => onTabPress({ key, name })}
      tabCountMap={{ [agents]: unreadAgentChatsCount }}
    />
  );
}
