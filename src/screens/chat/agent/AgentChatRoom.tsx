import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { alertRefusal } from '@/api/sayRefusal';
import { useHaptics } from '@/components/sheets/useHaptics';
import { SkeletonRow } from '@/components/skeleton/Skeleton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { useAgentChatWebSocket } from '@/data/agents/live';
import {
  useAgentChatPauseAi,
  useAgentChatResumeAi,
  useCreateAgentChat,
  useMarkAgentChatAsReadApi,
} from '@/data/agents/mutations';
import { useGetAgentChatDetails } from '@/data/agents/queries';
import { useFindSentAgentMessage, useSendAgentChatMessage } from '@/data/agents/sending';
import type { AgentChat, ChatRoom } from '@/data/chat/records';
import { useGetChatRoomMessagesWebSocket } from '@/data/chat/useRoomMessages';
import { useCommunityId } from '@/data/session/useCommunityId';
import { moveWords } from '@/data/writing/moveWords';
import { getAgentPlace } from '@/data/writing/places';
import type { EditorHandle } from '@/richText/composer/editorTypes';
import type { AppNavigation } from '@/routes/routes';
import { showNewChatRoom } from '@/routes/showNewChatRoom';
import { whenInFront } from '@/routes/whenInFront';

import { ChatRoomHeader } from '../room/ChatRoomHeader';
import { useReadMark } from '../useReadMark';
import { AgentChatActionsMenu } from './AgentChatActionsMenu';
import { AgentChatRoomTemplate } from './AgentChatRoomTemplate';

type AgentChatRoomProps = {
  chatId: number;
  /** What the list of chats knows already. */
  chatRoom?: Partial<ChatRoom>;
};

/** The member's chat with one of the community's agents. */
export function AgentChatRoom({ chatId, chatRoom }: AgentChatRoomProps) {
  const navigation = useNavigation<AppNavigation>();
  const haptics = useHaptics();
  const editor = useRef<EditorHandle>(null);
  const { agentChatDetails, isLoading } = useGetAgentChatDetails({ chatId });
  const { agentChatMessages, ...messages } = useAgentChatWebSocket({ chatId });
  const communityId = useCommunityId();
  const chatRoomUuid = agentChatDetails?.uuid ?? chatRoom?.uuid ?? '';
  const draftKey = getAgentPlace(communityId, chatId);
  // Only for the typing notices: the agent's messages don't come through this room.
  const typing = useGetChatRoomMessagesWebSocket({ chatRoomUuid, isEnabled: false });
  const { mutateAsync: sendAgentChatMessage } = useSendAgentChatMessage({ chatId });
  const findSent = useFindSentAgentMessage(chatId);
  const { pauseAgentChatAi } = useAgentChatPauseAi();
  const { resumeAgentChatAi } = useAgentChatResumeAi();
  const { createAgentChat } = useCreateAgentChat();
  const { markAgentChatAsRead } = useMarkAgentChatAsReadApi();
  useReadMark(messages.data, () => markAgentChatAsRead({ chatId }));

  const agent = agentChatDetails?.community_bot_profile ?? chatRoom?.community_bot_profile;
  const isStarting = useRef(false);
  const startNewConversation = () => {
    if (!agent || isStarting.current) return;
    isStarting.current = true;
    const open = async (chat: AgentChat) => {
      // The member may have written on meanwhile.
      await editor.current?.settle();
      whenInFront(navigation, () => {
        haptics.success();
        // The question that the long conversation stands in the way of.
        void moveWords(draftKey, getAgentPlace(communityId, chat.id));
        showNewChatRoom(chat);
      });
    };
    createAgentChat({ agentId: agent.id })
      .then(open, alertRefusal)
      .finally(() => (isStarting.current = false));
  };

  return (
    <AgentChatRoomTemplate
      chatDetails={agentChatDetails}
      agentName={agent?.name}
      chatMessages={agentChatMessages}
      fetchNextPageMessages={messages.fetchNextPage}
      hasNextPageMessages={messages.hasNextPage}
      hasNextPageFailed={messages.hasNextPageFailed}
      isRefetching={messages.isFetchingNextPage}
      isLoading={isLoading || messages.isLoading}
      hasFailed={messages.hasFailed || !agentChatDetails}
      refetchMessages={messages.refetchChat}
      typingParticipants={typing.typingParticipants}
      sendTypingEvent={typing.sendTypingEvent}
      sendStopTypingEvent={typing.sendStopTypingEvent}
      editor={editor}
      draftKey={draftKey}
      sendAgentChatMessage={sendAgentChatMessage}
      findSent={findSent}
      newestId={Math.max(0, ...agentChatMessages.map(({ id }) => id))}
      onStartNewConversation={startNewConversation}
      customHeader={
        <ChatRoomHeader
          title={<AgentName name={agent?.name} />}
          right={
            agentChatDetails && (
              <AgentChatActionsMenu
                chatRoom={agentChatDetails}
                onPauseAgentChat={() => void pauseAgentChatAi({ chatId }).catch(alertRefusal)}
                onResumeAgentChat={() => void resumeAgentChatAi({ chatId }).catch(alertRefusal)}
              />
            )
          }
        />
      }
    />
  );
}

function AgentName({ name }: { name?: string }) {
  const { labels } = useTheme();
  if (!name) return <SkeletonRow width={100} height={20} shouldAddMargin={false} />;
  return (
    <Display type="subhead-semibold" color={labels.primary} numberOfLines={1}>
      {name}
    </Display>
  );
}
