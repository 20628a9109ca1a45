import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/components/theme/useTheme';
import { compareMessages } from '@/data/chat/messageOrder';
import type { AgentChat, AgentChatMessage } from '@/data/chat/records';
import { useHasWords } from '@/data/writing/useHasWords';
import { useAsOfNow } from '@/i18n/now';

import { InlineRecipients } from '../messageList/InlineRecipients';
import { MessageList, type MessageListHandle } from '../messageList/MessageList';
import { getMessageRows, startOfToday } from '../messageList/rows';
import { TypingIndicator } from '../messageList/TypingIndicator';
import { AgentChatCard } from './AgentChatCard';
import { AgentChatComposer, type AgentChatComposerProps } from './AgentChatComposer';
import { AgentPausedNotice, AgentUnavailableNotice, LongConversationNotice } from './AgentNotices';

type AgentChatRoomTemplateProps = Omit<AgentChatComposerProps, 'onSend'> & {
  chatDetails?: AgentChat;
  /** Known before the details are, or without them. */
  agentName?: string;
  /** In any order. */
  chatMessages: AgentChatMessage[];
  fetchNextPageMessages: () => unknown;
  hasNextPageMessages: boolean;
  hasNextPageFailed: boolean;
  isRefetching: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  refetchMessages: () => void;
  typingParticipants: string[];
  onStartNewConversation: () => void;
  /** Drawn over the top of the messages. */
  customHeader: ReactNode;
};

/** The height of the header's row, below the status bar. */
const HEADER_HEIGHT = 60;

export function AgentChatRoomTemplate({
  chatDetails,
  agentName = '',
  chatMessages,
  fetchNextPageMessages,
  hasNextPageMessages,
  hasNextPageFailed,
  isRefetching,
  isLoading,
  hasFailed,
  refetchMessages,
  typingParticipants,
  onStartNewConversation,
  customHeader,
  ...composerProps
}: AgentChatRoomTemplateProps) {
  const { background } = useTheme();
  const { top } = useSafeAreaInsets();
  const today = useAsOfNow(startOfToday);
  const list = useRef<MessageListHandle>(null);
  const hasWords = useHasWords(composerProps.draftKey);

  const agent = chatDetails?.community_bot_profile;
  const status = chatDetails?.conversation_status;
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <MessageList
        ref={list}
        rows={getMessageRows([...chatMessages].sort(compareTalk), { today })}
        renderMessage={(message) => <AgentChatCard chatMessage={message} />}
        beginning={
          chatDetails && !isLoading ? (
            <InlineRecipients
              recipientsCount={chatDetails.chat_room_participants_count}
              recipientsPreview={agent ? [agent] : []}
            />
          ) : null
        }
        isLoading={isLoading}
        hasFailed={hasFailed}
        refetchMessages={refetchMessages}
        isRefetchingMessages={isRefetching}
        fetchNextPageMessages={fetchNextPageMessages}
        hasNextPageMessages={hasNextPageMessages}
        hasNextPageFailed={hasNextPageFailed}
        paddingTop={top + HEADER_HEIGHT}
      />
      <TypingIndicator names={typingParticipants} />
      {/* Without the details nobody knows whether the agent is there. */}
      {!isLoading && chatDetails && (
        <>
          {chatDetails.ai_snoozed && <AgentPausedNotice />}
          {status !== 'normal' && (
            <LongConversationNotice
              status={status}
              onStartNewConversation={onStartNewConversation}
            />
          )}
          {!agent?.enabled && <AgentUnavailableNotice agentName={agentName} />}
        </>
      )}
      {!isLoading && (agent?.enabled || hasWords) && (
        <AgentChatComposer
          {...composerProps}
          agentName={agentName}
          onSend={() => list.current?.scrollToNewest()}
        />
      )}
      {customHeader}
    </View>
  );
}

/** What is on its way stands last: its time is the phone's, whose clock may be wrong. */
const compareTalk = (a: AgentChatMessage, b: AgentChatMessage) =>
  Number(a.id < 0) - Number(b.id < 0) || compareMessages(a, b);

const styles = StyleSheet.create({ screen: { flex: 1 } });
