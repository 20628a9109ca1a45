import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { RetryView } from '@/components/containers/RetryView';
import { NewMessageIcon } from '@/components/icons/NewMessageIcon';
import { List } from '@/components/lists/List';
import type { ListQuery } from '@/components/lists/ListEnd';
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import type { AgentChat, ChatRoom } from '@/data/chat/records';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';
import { Header } from '@/screens/shared/header/Header';

import { ChatRoomEmptyList } from './ChatRoomEmptyList';
import { ChatRoomListItem } from './ChatRoomListItem';
import { ChatRoomListSkeleton } from './ChatRoomListSkeleton';
import { ChatRoomListSubtitle } from './ChatRoomListSubtitle';
import { messagesTabAtom } from './messagesTab';

type ChatRoomListTemplateProps = {
  chatRoomList?: ChatRoom[];
  agentChats?: AgentChat[];
  unreadMemberAgentChatsCount?: number;
  searchText: string;
  setSearchText: (text: string) => void;
  isLoading: boolean;
  /** The list in view could not be had. */
  hasFailed: boolean;
  onRetry: () => void;
  /** Of the list in view. */
  query: ListQuery;
  isMessagingEnabled?: boolean;
};

export function ChatRoomListTemplate({
  chatRoomList = [],
  agentChats = [],
  unreadMemberAgentChatsCount = 0,
  searchText,
  setSearchText,
  isLoading,
  hasFailed,
  onRetry,
  query,
  isMessagingEnabled = true,
}: ChatRoomListTemplateProps) {
  const { background } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  const isInbox = useAtomValue(messagesTabAtom).key === 'inbox';
  const startChat = () => navigation.navigate('ModalNavigator', { screen: 'NewChatScreen' });

  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <Header.Small
        shouldHideTitle
        paddingHorizontal={20}
        headerLeft={<Title textAlign="left">{t('messages.title')}</Title>}
        headerRight={
          isMessagingEnabled && (
            <Pressable
              accessibilityLabel="New Message"
              hitSlop={10}
              style={styles.newMessage}
              onPress={startChat}
            >
              <NewMessageIcon />
            </Pressable>
          )
        }
      />
      <List<ChatRoom>
        testID="chat-room-list"
        data={isInbox ? chatRoomList : agentChats}
        renderItem={({ item }) => <ChatRoomListItem chatRoom={item} />}
        ListHeaderComponent={
          <ChatRoomListSubtitle
            agentChats={agentChats}
            unreadMemberAgentChatsCount={unreadMemberAgentChatsCount}
            searchText={searchText}
            setSearchText={setSearchText}
          />
        }
        query={query}
        onEndReachedThreshold={0.25}
        ListEmptyComponent={
          isLoading ? (
            <ChatRoomListSkeleton />
          ) : hasFailed ? (
            <RetryView onRetry={onRetry} />
          ) : (
            <ChatRoomEmptyList
              isInbox={isInbox}
              isMessagingEnabled={isMessagingEnabled}
              isSearching={searchText !== ''}
              onNewChat={startChat}
            />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  newMessage: { borderRadius: 8 },
});
