import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { Input } from '@/components/inputs/Input';
import type { Tab } from '@/components/tabBars/TabBar';
import { useTheme } from '@/components/theme/useTheme';
import type { CommunityBotProfile } from '@/data/chat/records';
import type { MemberSummary } from '@/data/spaces/records';
import { t } from '@/i18n/translate';
import { MembersList } from '@/screens/shared/memberList/MembersList';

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
  /** Of the members. */
  hasFailed: boolean;
  refetch: () => unknown;
  isLoading: boolean;
  isFetchingNextPage: boolean;
  loadMore: () => void;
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
  hasFailed,
  refetch,
  ...paging
}: NewChatTemplateProps) {
  const { background } = useTheme();
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <ChatTabs activeTab={activeTab} onTabPress={setActiveTab} />
      {activeTab.key === 'agents' ? (
        <AgentList {...paging} agents={agents} onAgentPress={onAgentPress} selectable />
      ) : (
        <>
          <SearchField text={searchText} onChange={onSearchTextChange} />
          {isGroupMessagingEnabled && (
            <MembersScrollView members={selectedMembers} onMemberPress={onMemberPress} />
          )}
          <MembersList
            {...paging}
            members={members}
            selectedMembers={selectedMembers}
            onPressMember={onMemberPress}
            hasFailed={hasFailed}
            refetch={refetch}
            selectable
            isMessagingContext
          />
        </>
      )}
    </View>
  );
}

function SearchField({ text, onChange }: { text: string; onChange: (text: string) => void }) {
  const { background, labels } = useTheme();
  return (
    <View style={styles.search}>
      <Input
        accessibilityLabel="Search Member"
        placeholder={t('search.title')}
        icon={<SearchIcon size={20} stroke={labels.tertiary} />}
        iconRight={
          text === '' ? undefined : (
            <Pressable
              accessibilityLabel="Clear"
              backgroundColor={background.tertiary}
              hitSlop={12}
              style={styles.clear}
              onPress={() => onChange('')}
            >
              <CloseSmIcon stroke={labels.secondary} />
            </Pressable>
          )
        }
        value={text}
        onChangeText={onChange}
        autoCorrect={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, paddingTop: 12 },
  search: { paddingHorizontal: 20 },
  clear: { borderRadius: 90 },
});
