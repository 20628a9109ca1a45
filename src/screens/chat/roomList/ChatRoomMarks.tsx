import { useColorScheme } from 'react-native';

import { MuteIcon } from '@/components/icons/MuteIcon';
import { PauseIcon } from '@/components/icons/PauseIcon';
import { PinIcon } from '@/components/icons/PinIcon';
import { RoundDot } from '@/components/images/RoundDot';
import { useTheme } from '@/components/theme/useTheme';
import type { ChatRoom } from '@/data/chat/records';
import { useCommunityContext } from '@/data/session/CommunityContext';

import { useHasUnreadMessages } from './useHasUnreadMessages';

/** What is special about a chat, in a fixed order: unread, muted, paused, pinned. */
export function ChatRoomMarks({ chatRoom }: { chatRoom: ChatRoom }) {
  const { agent } = useTheme();
  const brandColor = useBrandColor();
  const hasUnread = useHasUnreadMessages(chatRoom);
  return (
    <>
      {hasUnread && (
        <RoundDot backgroundColor={brandColor} accessibilityLabel="Has Unread Messages" />
      )}
      {chatRoom.current_participant?.muted && <MuteIcon size={12} stroke={brandColor} />}
      {chatRoom.has_unread_messages_for_member && (
        <RoundDot backgroundColor={agent.primary} accessibilityLabel="Has Unread Messages" />
      )}
      {chatRoom.ai_snoozed && <PauseIcon size={12} color={agent.primary} />}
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
