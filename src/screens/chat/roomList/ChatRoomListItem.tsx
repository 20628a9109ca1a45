import { StyleSheet, useColorScheme, View } from 'react-native';

import { FacePile } from '@/components/avatars/FacePile';
import { Pressable } from '@/components/buttons/Pressable';
import { MuteIcon } from '@/components/icons/MuteIcon';
import { PinIcon } from '@/components/icons/PinIcon';
import { RoundDot } from '@/components/images/RoundDot';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import type { ChatRoom } from '@/data/chat/records';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { getChatRoomMessageTime } from '@/i18n/dates';

type ChatRoomListItemProps = { chatRoom: ChatRoom; onPress: (chatRoom: ChatRoom) => void };

/** Who the chat is with, its last message and when that was. */
export function ChatRoomListItem({ chatRoom, onPress }: ChatRoomListItemProps) {
  const { labels } = useTheme();
  const { chat_room_name: name, last_message: lastMessage } = chatRoom;
  const others = chatRoom.other_participants_preview;
  return (
    <Pressable
      accessibilityLabel={`Chat Room ${name} Card`}
      onPress={() => onPress(chatRoom)}
      style={styles.row}
    >
      <View style={styles.faces}>
        <FacePile
          firstThreeMembers={others.slice(0, 2)}
          totalCount={others.length || 1}
          orientation="vertical"
          avatarImageSize="md"
          hasToShowLabel={false}
          status={others[0]?.status}
        />
      </View>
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
          <Display type="footnote" color={labels.tertiary} numberOfLines={1}>
            {getChatRoomMessageTime(lastMessage?.created_at)}
          </Display>
          <Marks chatRoom={chatRoom} />
        </View>
        <Display
          type="subhead"
          color={labels.tertiary}
          textAlign="left"
          numberOfLines={1}
          accessibilityLabel={`Last Message ${name}`}
        >
          {lastMessage?.plain_text_body || lastMessage?.body}
        </Display>
      </View>
    </Pressable>
  );
}

function Marks({ chatRoom }: { chatRoom: ChatRoom }) {
  const brandColor = useBrandColor();
  const { currentCommunityMember } = useCommunityMemberContext();
  const isOwnMessage =
    chatRoom.last_message?.sender?.community_member_id === currentCommunityMember?.id;
  return (
    <>
      {chatRoom.unread_messages_count > 0 && !isOwnMessage && (
        <RoundDot backgroundColor={brandColor} accessibilityLabel="Has Unread Messages" />
      )}
      {chatRoom.current_participant?.muted && <MuteIcon size={12} stroke={brandColor} />}
      {chatRoom.pinned_at && (
        <PinIcon
          size={12}
          stroke={brandColor}
          fill={brandColor}
          accessibilityLabel="Pinned Chat Icon"
        />
      )}
    </>
  );
}

/** The community's own colour, which need not be that of the app. */
function useBrandColor() {
  const { background } = useTheme();
  const isDarkMode = useColorScheme() === 'dark';
  const colors = useCommunityContext().currentCommunity?.prefs?.brand_color;
  return (isDarkMode ? colors?.dark : colors?.light) || background.brand;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: scale(12),
    paddingHorizontal: 20,
  },
  // As wide as a face alone, so that all names stand in line.
  faces: { width: scale(40) },
  texts: { flex: 1, gap: 4 },
  topLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
