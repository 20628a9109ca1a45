import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { getMessageSendTime } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';

import type { ShownMessage } from './shownMessage';

type SenderLineProps = {
  chatMessage: ShownMessage;
  /** Without day titles above the messages. */
  isThreadsChat: boolean;
};

/** Who wrote the message and when. */
export function SenderLine({ chatMessage, isThreadsChat }: SenderLineProps) {
  const { labels } = useTheme();
  const navigation = useNavigation();
  const { id, sender, sent_at } = chatMessage;
  const name = sender?.name ?? '';
  const time = useAsOfNow(() => getMessageSendTime({ sendTime: sent_at, isThreadsChat }));

  const goToUserProfile = () => {
    if (!sender?.community_member_id) return;
    const memberId = String(sender.community_member_id);
    navigation.dispatch(StackActions.push('MemberScreen', { memberId }));
  };
  return (
    <View style={styles.line}>
      <Display
        type="subhead-semibold"
        color={labels.primary}
        textAlign="left"
        numberOfLines={1}
        accessibilityLabel={`Message Sent By ${name}`}
        onPress={goToUserProfile}
        testID={`chat-card-${id}-sender-name`}
      >
        {name}
      </Display>
      <Display
        type="caption-medium"
        color={labels.tertiary}
        textAlign="left"
        numberOfLines={1}
        accessibilityLabel="Send Time"
        style={styles.time}
      >
        {time}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // The name is cut before the time is.
  time: { minWidth: 60, paddingTop: 2, flexShrink: 0 },
});
