import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { column } from '@/components/containers/column';
import { PinIcon } from '@/components/icons/PinIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import type { ChatRoomMessage } from '@/data/chat/records';
import { getMessageSendTime } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';

type PinnedMessageProps = { pinnedMessage: ChatRoomMessage; onPress: () => void };

/** The message that everybody in the room finds under its header. */
export function PinnedMessage({ pinnedMessage, onPress }: PinnedMessageProps) {
  const { background, labels } = useTheme();
  const { sender, sent_at, rich_text_body } = pinnedMessage;
  const time = useAsOfNow(() => getMessageSendTime({ sendTime: sent_at, isThreadsChat: true }));
  return (
    <Pressable
      testID="pinned-message"
      onPress={onPress}
      style={[styles.bar, { backgroundColor: background.primary }]}
    >
      <View style={[styles.icon, { width: scale(40) }]}>
        <PinIcon size={20} color={labels.secondary} fill={labels.secondary} />
      </View>
      <View style={styles.column}>
        <View style={styles.line}>
          <Display type="subhead-semibold" color={labels.primary} numberOfLines={1}>
            {sender?.name}
          </Display>
          <Display type="caption-medium" color={labels.tertiary}>
            {time}
          </Display>
        </View>
        <Display
          type="body"
          color={labels.secondary}
          textAlign="left"
          numberOfLines={1}
          style={styles.text}
        >
          {rich_text_body?.kovalo_ios_fallback_text}
        </Display>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...column,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  icon: { alignItems: 'center' },
  column: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { paddingRight: 50 },
});
