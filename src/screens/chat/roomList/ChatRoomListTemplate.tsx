import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { NewMessageIcon } from '@/components/icons/NewMessageIcon';
import { List } from '@/components/lists/List';
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import type { ChatRoom } from '@/data/chat/records';
import { t } from '@/i18n/translate';

import { ChatRoomEmptyList } from './ChatRoomEmptyList';
import { ChatRoomListItem } from './ChatRoomListItem';
import { ChatRoomListSkeleton } from './ChatRoomListSkeleton';

type ChatRoomListTemplateProps = {
  chatRoomList: ChatRoom[];
  isLoading: boolean;
  isRefetching: boolean;
  isFetchingNextPage: boolean;
  isMessagingEnabled: boolean;
  onEndReached: () => void;
  onNewChat: () => void;
  onOpenRoom: (chatRoom: ChatRoom) => void;
};

export function ChatRoomListTemplate({
  chatRoomList,
  isLoading,
  isRefetching,
  isFetchingNextPage,
  isMessagingEnabled,
  onEndReached,
  onNewChat,
  onOpenRoom,
}: ChatRoomListTemplateProps) {
  const { background } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { backgroundColor: background.primary, paddingTop: top }]}>
      <View style={styles.bar}>
        <Title textAlign="left">{t('messages.title')}</Title>
        {isMessagingEnabled && (
          <Pressable
            accessibilityLabel="New Message"
            hitSlop={10}
            style={styles.newMessage}
            onPress={onNewChat}
          >
            <NewMessageIcon />
          </Pressable>
        )}
      </View>
      <List
        testID="chat-room-list"
        // A room that was created a moment ago has no message yet.
        data={chatRoomList.filter((room) => room.last_message)}
        renderItem={({ item }) => <ChatRoomListItem chatRoom={item} onPress={onOpenRoom} />}
        isFetchingNextPage={isFetchingNextPage}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.25}
        ListEmptyComponent={
          isLoading || isRefetching ? (
            <ChatRoomListSkeleton />
          ) : (
            <ChatRoomEmptyList isMessagingEnabled={isMessagingEnabled} onNewChat={onNewChat} />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  newMessage: { borderRadius: 8 },
});
