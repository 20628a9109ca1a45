import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { List } from '@/components/lists/List';
import type { ListQuery } from '@/components/lists/ListEnd';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import type { CommunityBotProfile } from '@/data/chat/records';
import { t } from '@/i18n/translate';
import { MemberListItem } from '@/screens/members/list/MemberListItem';
import { MembersListEmptyWrapper } from '@/screens/members/list/MembersList';
import { MemberDirectoryTemplateSkeleton } from '@/screens/members/list/skeletons';

type AgentListProps = {
  agents: CommunityBotProfile[];
  onAgentPress: (agent: CommunityBotProfile) => void;
  selectable?: boolean;
  isLoading: boolean;
  query: ListQuery;
};

export function AgentList({ agents, onAgentPress, selectable, isLoading, query }: AgentListProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <List
      testID="agent-list"
      data={agents}
      renderItem={({ item }) => (
        <MemberListItem
          member={item}
          selectable={selectable}
          hasToShowSelectBox={false}
          onPress={onAgentPress}
        />
      )}
      contentContainerStyle={{ paddingBottom: bottom + 80 }}
      ListEmptyComponent={
        isLoading ? (
          <MemberDirectoryTemplateSkeleton />
        ) : (
          <MembersListEmptyWrapper>
            <EmptyMessage title={t('chat.noAgents')} />
          </MembersListEmptyWrapper>
        )
      }
      query={query}
      onEndReachedThreshold={0.5}
    />
  );
}
