import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { asList } from '@/api/query/asList';
import { Pressable } from '@/components/buttons/Pressable';
import { RoundedButton, RoundedButtonVariants } from '@/components/buttons/RoundedButton';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';
import { Rows } from '@/components/lists/Rows';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { ChatRoomMessage, ChatThread } from '@/data/chat/records';
import { useMarkChatThreadAsRead } from '@/data/chat/threads';
import { t } from '@/i18n/translate';

import { ChatCard } from '../card/ChatCard';
import { getParticipantsLine } from './getParticipantsLine';

type ChatThreadCardProps = { thread: ChatThread; isNewThread?: boolean };

/** More replies than these are cut to the latest two. */
const MAX_SHOWN_REPLIES = 3;
const LATEST = 2;

export const ChatThreadCard = memo(function ChatThreadCard({
  thread,
  isNewThread = false,
}: ChatThreadCardProps) {
  const { labels, messaging } = useTheme();
  const navigation = useNavigation();
  const { markAsRead } = useMarkChatThreadAsRead();
  const { parent_message: message, chat_room: room } = thread;
  const replies = asList(thread.replies);
  const shown = message.replies_count > MAX_SHOWN_REPLIES ? replies.slice(-LATEST) : replies;
  // Not from `replies`, of which the platform sends only some.
  const hiddenCount = message.replies_count - shown.length;

  const open = () => {
    navigation.navigate('ChatThreadScreen', { message, roomName: room.name, isMember: true });
    // When it fails the thread just stays marked as new.
    markAsRead({ chatThreadId: message.chat_thread_id || thread.id }).catch(() => {});
  };

  return (
    // The button in it opens the thread for screen readers.
    <Pressable accessibilityRole={undefined} onPress={open} style={styles.card}>
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <RoomName room={room} />
          {isNewThread && (
            <Display type="tagline-semibold" color={messaging.red}>
              {t('chatThread.new')}
            </Display>
          )}
        </View>
        <Display type="footnote" color={labels.tertiary} textAlign="left">
          {getParticipantsLine(replies.map(({ sender }) => sender?.name))}
        </Display>
      </View>
      <ReadOnlyMessage message={message} />
      {hiddenCount > 0 && (
        <View style={styles.more}>
          <Display type="subhead" color={messaging.blue} textAlign="left">
            {t('chatThread.replyCount', { count: hiddenCount })}
          </Display>
        </View>
      )}
      <Rows data={shown} renderItem={(reply) => <ReadOnlyMessage message={reply} />} />
      <View style={styles.button}>
        <RoundedButton
          variant={RoundedButtonVariants.secondary}
          title={t('chatThread.replyAction')}
          onPress={open}
        />
      </View>
    </Pressable>
  );
});

function RoomName({ room }: { room: ChatThread['chat_room'] }) {
  const { labels } = useTheme();
  const { name, embedded_space: space, lesson } = room;
  const hasEmoji = space?.emoji || space?.custom_emoji_url || space?.custom_emoji_dark_url;
  return (
    <View style={styles.name}>
      {hasEmoji ? <SpaceEmoji source={space} /> : null}
      <View style={styles.nameText}>
        <Display type="subhead-bold" color={labels.primary} textAlign="left" numberOfLines={1}>
          {lesson ? `${name} - ${lesson.name}` : name}
        </Display>
      </View>
    </View>
  );
}

/** A message without touch areas: a press on its links or pictures is a press on the card. */
const ReadOnlyMessage = ({ message }: { message: ChatRoomMessage }) => (
  <View style={styles.untouchable}>
    <ChatCard chatMessage={message} disabled hasToShowReplies={false} isMember={false} />
  </View>
);

const styles = StyleSheet.create({
  card: { paddingVertical: 16 },
  texts: { gap: 4, paddingHorizontal: 20 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  nameText: { flexShrink: 1 },
  untouchable: { pointerEvents: 'none' },
  more: { paddingTop: 12, paddingHorizontal: 20 },
  button: { paddingTop: 16, paddingHorizontal: 20 },
});
