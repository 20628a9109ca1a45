import { useAtomValue } from 'jotai';
import { useState } from 'react';

import { useDebouncedValue } from '@/components/inputs/useDebouncedValue';
import { useLiveAgentChats } from '@/data/agents/live';
import { useGetAgentChats, useGetUnreadMemberAgentChatsCount } from '@/data/agents/queries';
import { useChatRoomListWebsocket } from '@/data/chat/queries';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';

import { ChatRoomActionsProvider } from './roomActions/ChatRoomActionsProvider';
import { ChatRoomListTemplate } from './roomList/ChatRoomListTemplate';
import { messagesTabAtom } from './roomList/messagesTab';

const SEARCH_PAUSE_MS = 300;

/** The member's chats: with other members, and with the community's agents. */
export function ChatRoomListScreen() {
  const { currentCommunityMember } = useCommunityMemberContext();
  const [searchText, setSearchText] = useState('');
  // Once the field is cleared all chats show at once, and the next search knows nothing of the former.
  const settledText = useDebouncedValue(searchText, searchText ? SEARCH_PAUSE_MS : 0);
  const rooms = useChatRoomListWebsocket({ searchText: settledText });
  const { agentChats, ...agents } = useGetAgentChats();
  const { unreadMemberAgentChatsCount } = useGetUnreadMemberAgentChatsCount();

  // Rooms from before messaging was switched off stay open to their members.
  const isMessagingEnabled =
    currentCommunityMember?.features?.messaging_enabled === true || rooms.chatRoomList.length > 0;
  const shownList = useAtomValue(messagesTabAtom).key === 'agents' ? agents : rooms;

  return (
    <ChatRoomActionsProvider>
      {agentChats.length > 0 && <AgentAnswers />}
      <ChatRoomListTemplate
        chatRoomList={rooms.chatRoomList}
        agentChats={agentChats}
        unreadMemberAgentChatsCount={unreadMemberAgentChatsCount}
        searchText={searchText}
        setSearchText={setSearchText}
        isLoading={rooms.isLoading || agents.isLoading}
        hasFailed={shownList.hasFailed}
        onRetry={() => void shownList.refetch()}
        query={shownList}
        isMessagingEnabled={isMessagingEnabled}
      />
    </ChatRoomActionsProvider>
  );
}

/** Keeps the chats with agents current, since agents go on answering in closed chats. */
function AgentAnswers() {
  useLiveAgentChats();
  return null;
}
