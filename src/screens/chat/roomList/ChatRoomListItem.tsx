import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { asList } from '@/api/query/asList';
import { FacePile } from '@/components/avatars/FacePile';
import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { Pressable } from '@/components/buttons/Pressable';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import type { ChatRoom } from '@/data/chat/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { getAgentPlace } from '@/data/writing/places';
import { useDraft } from '@/data/writing/store';
import { getOutcome } from '@/data/writing/written';
import { getChatRoomMessageTime } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';
import { readWritten } from '@/richText/composer/readWritten';
import type { AppNavigation } from '@/routes/routes';
import { inWords } from '@/utils/inWords';

import { useChatRoomActions } from '../roomActions/ChatRoomActionsProvider';
import { ChatRoomMarks } from './ChatRoomMarks';
import { useHasUnreadMessages } from './useHasUnreadMessages';

type ChatRoomListItemProps = {
  /** With members or with an agent. */
  chatRoom: ChatRoom;
  hasLongPress?: boolean;
  isCompact?: boolean;
};

/** Who the chat is with, its last message and when that was. Words that wait unsent come first. */
export function ChatRoomListItem({
  chatRoom,
  hasLongPress = true,
  isCompact = false,
}: ChatRoomListItemProps) {
  const { labels, messaging } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  const { openChatRoomActions } = useChatRoomActions();
  const { community_bot_profile: agent, last_message: lastMessage } = chatRoom;
  const name = agent ? agent.name : chatRoom.chat_room_name;
  const hasUnread = useHasUnreadMessages(chatRoom);
  const agentPlace = getAgentPlace(useCommunityId(), chatRoom.id);
  const unsent = useDraft(agent ? agentPlace : chatRoom.uuid, ({ outbox }) =>
    outbox.find(({ state }) => state === 'unsent'),
  );
  const outcome = unsent && getOutcome(unsent);
  const lastText = unsent ? readWritten(unsent) : lastMessage?.plain_text_body || lastMessage?.body;
  const time = useAsOfNow(() => getChatRoomMessageTime(lastMessage?.created_at));
  return (
    <Pressable
      accessibilityLabel={inWords(
        `Chat Room ${name} Card`,
        (hasUnread || chatRoom.has_unread_messages_for_member) && 'Has Unread Messages',
        outcome,
        lastText,
        time,
      )}
      onPress={() => navigation.navigate('ChatRoomScreen', { chatRoom })}
      onLongPress={hasLongPress ? () => openChatRoomActions(chatRoom) : undefined}
      style={[styles.row, isCompact && styles.compactRow]}
    >
      <Faces chatRoom={chatRoom} isCompact={isCompact} />
      <View style={styles.texts}>
        <View style={styles.topLine}>
          <View style={styles.name}>
            <Display
              type="subhead-semibold"
              color={labels.primary}
              textAlign="left"
              numberOfLines={1}
              accessibilityLabel={`Chat Room ${name}`}
            >
              {name}
            </Display>
          </View>
          <Display type="footnote" color={labels.tertiary} numberOfLines={1} style={styles.time}>
            {time}
          </Display>
          <ChatRoomMarks chatRoom={chatRoom} />
        </View>
        <Display
          type="subhead"
          color={labels.tertiary}
          textAlign="left"
          numberOfLines={1}
          accessibilityLabel={`Last Message ${name}`}
        >
          {outcome && (
            <Display type="subhead-semibold" color={messaging.red}>
              {`${outcome}\u00A0 `}
            </Display>
          )}
          {lastText}
        </Display>
      </View>
    </Pressable>
  );
}

function Faces({ chatRoom, isCompact }: { chatRoom: ChatRoom; isCompact: boolean }) {
  const agent = chatRoom.community_bot_profile;
  const others = asList(chatRoom.other_participants_preview);
  const status = others[0]?.status;
  if (agent) {
    return (
      <PhotoProfile
        name={agent.name}
        source={{ uri: agent.avatar_url ?? '' }}
        size={isCompact ? 'sm' : 'md'}
        status={status}
      />
    );
  }
  return (
    <View style={styles.faces}>
      <FacePile
        firstThreeMembers={others.slice(0, 2)}
        totalCount={others.length || 1}
        orientation="vertical"
        avatarImageSize="md"
        hasToShowLabel={false}
        status={status}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: scale(12),
    paddingHorizontal: 20,
  },
  compactRow: { paddingVertical: 8, paddingHorizontal: 12 },
  // As wide as a face alone, so that all names stand in line.
  faces: { width: scale(40) },
  texts: { flex: 1, gap: 4 },
  topLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // In large letters "Yesterday, 11:00pm" would leave no room for it.
  name: { flex: 1, minWidth: '40%' },
  time: { flexShrink: 1 },
});
