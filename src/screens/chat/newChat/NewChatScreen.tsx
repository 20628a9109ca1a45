import { useAtomValue } from 'jotai';
import { useLayoutEffect, useState } from 'react';

import { alertRefusal } from '@/api/sayRefusal';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useCreateAgentChat } from '@/data/agents/mutations';
import { useGetCommunityBotProfiles } from '@/data/agents/queries';
import type { ChatRoom, CommunityBotProfile } from '@/data/chat/records';
import { useCreateChatRoom } from '@/data/chat/roomMutations';
import { useGetMembers } from '@/data/members/queries';
import type { MemberSummary } from '@/data/members/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { AppNavigation } from '@/routes/routes';
import { showNewChatRoom } from '@/routes/showNewChatRoom';
import { whenInFront } from '@/routes/whenInFront';

import { messagesTabAtom } from '../roomList/messagesTab';
import { NewChatHeaderRight } from './NewChatHeaderRight';
import { NewChatTemplate } from './NewChatTemplate';

/** Starts a chat with one or more members, or with an agent. */
export function NewChatScreen({ navigation }: { navigation: AppNavigation }) {
  const haptics = useHaptics();
  const { currentCommunityMember: me } = useCommunityMemberContext();
  const isGroupMessagingEnabled = me?.features?.group_messaging_enabled === true;
  const [searchText, setSearchText] = useState('');
  const [selectedMembers, setSelectedMembers] = useState<MemberSummary[]>([]);
  // Begins with the tab that is chosen in the list of chats.
  const [activeTab, setActiveTab] = useState(useAtomValue(messagesTabAtom));
  const { members, ...memberList } = useGetMembers({ searchText });
  const { botProfiles, ...agentList } = useGetCommunityBotProfiles({ searchText });
  const { createChatRoom, isLoading: isCreating } = useCreateChatRoom();
  const { createAgentChat, isLoading: isStarting } = useCreateAgentChat();
  const isInbox = activeTab.key === 'inbox';

  const finish = (chatRoom: ChatRoom) =>
    whenInFront(navigation, () => {
      haptics.success();
      showNewChatRoom(chatRoom);
    });
  const createRoom = () =>
    createChatRoom({
      chatRoom: {
        kind: selectedMembers.length > 1 ? 'group_chat' : 'direct',
        community_member_ids: selectedMembers.map(({ community_member_id: id }) => id),
      },
    }).then(finish, alertRefusal);
  const startAgentChat = ({ id }: CommunityBotProfile) =>
    createAgentChat({ agentId: id }).then(finish, alertRefusal);

  const pickMember = (member: MemberSummary) => {
    // Too late: the room is being created for those who were picked.
    if (isCreating) return;
    setSelectedMembers(isGroupMessagingEnabled ? toggle(selectedMembers, member) : [member]);
  };

  // Runs after every render, so that the button uses the latest selection.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () =>
        (isInbox || isStarting) && (
          <NewChatHeaderRight
            isActive={selectedMembers.length > 0}
            isLoading={isCreating || isStarting}
            onPress={() => void createRoom()}
          />
        ),
    });
  });

  return (
    <NewChatTemplate
      activeTab={activeTab}
      setActiveTab={setActiveTab}
      searchText={searchText}
      onSearchTextChange={setSearchText}
      members={members.filter((member) => member.community_member_id !== me?.id)}
      selectedMembers={selectedMembers}
      onMemberPress={pickMember}
      isGroupMessagingEnabled={isGroupMessagingEnabled}
      agents={botProfiles}
      onAgentPress={(agent) => {
        // A second tap would start a second chat.
        if (!isStarting) void startAgentChat(agent);
      }}
      isLoading={memberList.isLoading || agentList.isLoading}
      query={isInbox ? memberList : agentList}
    />
  );
}

function toggle(selection: MemberSummary[], member: MemberSummary): MemberSummary[] {
  const rest = selection.filter(({ community_member_id: id }) => id !== member.community_member_id);
  return rest.length < selection.length ? rest : [...selection, member];
}
