import { StyleSheet, View } from 'react-native';

import { column } from '@/components/containers/column';
import { SearchField } from '@/components/inputs/SearchField';
import type { ListQuery } from '@/components/lists/ListEnd';
import type { Tab } from '@/components/tabBars/TabBar';
import { useTheme } from '@/components/theme/useTheme';
import type { CommunityBotProfile } from '@/data/chat/records';
import type { MemberSummary } from '@/data/members/records';
import { t } from '@/i18n/translate';
import { MembersList } from '@/screens/members/list/MembersList';

import { ChatTabs } from '../ChatTabs';
import { AgentList } from './AgentList';
import { MembersScrollView } from './MembersScrollView';

type NewChatTemplateProps = {
  activeTab: Tab;
  setActiveTab: (tab: Tab) => void;
  searchText: string;
  onSearchTextChange: (text: string) => void;
  members: MemberSummary[];
  selectedMembers: MemberSummary[];
  onMemberPress: (member: MemberSummary) => void;
  isGroupMessagingEnabled: boolean;
  agents?: CommunityBotProfile[];
  onAgentPress: (agent: CommunityBotProfile) => void;
  /** Of the list in view. */
  query: ListQuery;
  isLoading: boolean;
};

export function NewChatTemplate({
  activeTab,
  setActiveTab,
  searchText,
  onSearchTextChange,
  members,
  selectedMembers,
  onMemberPress,
  isGroupMessagingEnabled,
  agents = [],
  onAgentPress,
  ...loading
}: NewChatTemplateProps) {
  const { background } = useTheme();
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <View style={column}>
        <ChatTabs activeTab={activeTab} onTabPress={setActiveTab} />
      </View>
      {activeTab.key === 'agents' ? (
        <AgentList {...loading} agents={agents} onAgentPress={onAgentPress} selectable />
      ) : (
        <>
          <View style={styles.search}>
            <SearchField
              accessibilityLabel="Search Member"
              placeholder={t('search.title')}
              text={searchText}
              onChange={onSearchTextChange}
            />
          </View>
          {isGroupMessagingEnabled && (
            <MembersScrollView members={selectedMembers} onMemberPress={onMemberPress} />
          )}
          <MembersList
            {...loading}
            members={members}
            selectedMembers={selectedMembers}
            onPressMember={onMemberPress}
            selectable
            isMessagingContext
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, paddingTop: 12 },
  search: { ...column, paddingHorizontal: 20 },
});
