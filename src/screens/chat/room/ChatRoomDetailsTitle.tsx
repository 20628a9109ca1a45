import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { ChevronDown } from '@/components/icons/ChevronDown';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { isGroupRoom } from '@/data/chat/participants';
import type { ChatRoom } from '@/data/chat/records';
import { t } from '@/i18n/translate';
import { inWords } from '@/utils/inWords';

/** The name of a room; it leads to the details of a group, or to the other member. */
export function ChatRoomDetailsTitle({ chatRoom }: { chatRoom: ChatRoom }) {
  const navigation = useNavigation();
  const { labels } = useTheme();
  const { chat_room_participants_count: count, other_participants_preview: others } = chatRoom;
  const isGroup = isGroupRoom(chatRoom);
  const members = isGroup && `${count} ${t('chat.members')}`;

  const open = () => {
    if (isGroup) return navigation.navigate('ChatRoomDetailsScreen', { chatRoom });
    const memberId = others?.[0]?.community_member_id;
    if (!memberId) return;
    navigation.navigate('MemberScreen', {
      memberId: String(memberId),
      isDifferentThanCurrentUser: true,
    });
  };
  return (
    <Pressable
      accessibilityLabel={inWords(chatRoom.chat_room_name, members, 'Chat Options')}
      onPress={open}
      style={styles.title}
    >
      <View style={styles.name}>
        <Display
          type="subhead-semibold"
          color={labels.primary}
          numberOfLines={1}
          accessibilityLabel="Header Chat Room Name"
          style={styles.text}
        >
          {chatRoom.chat_room_name}
        </Display>
        <View accessibilityLabel="Chat Options">
          <ChevronDown size={18} />
        </View>
      </View>
      {isGroup && (
        <Display
          type="footnote"
          color={labels.tertiary}
          accessibilityLabel="Chat Room Participants Count"
        >
          {members}
        </Display>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  title: { alignItems: 'center', maxWidth: '100%' },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  text: { flexShrink: 1 },
});
