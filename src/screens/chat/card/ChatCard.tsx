import { memo } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { LongPressContext } from '@/richText/view/longPress';
import { CardHighlight } from '@/screens/shared/CardHighlight';

import { ChatCardBody } from './ChatCardBody';
import { ChatCardFooter } from './ChatCardFooter';
import { ChatCardPhotoProfile } from './ChatCardPhotoProfile';
import { HighlightedMessage } from './HighlightedMessage';
import { isSameCard } from './isSameCard';
import { isBookmarked, isPinned, isStored } from './shownMessage';
import { type CardActionProps, useCardActions } from './useCardActions';

export type ChatCardProps = CardActionProps & {
  /** Still on its way to the server. */
  isSending?: boolean;
  /** Continues the message above. */
  shouldGroupMessage?: boolean;
  /** The member was led to this message. */
  shouldHighlight?: boolean;
  hasToShowReplies?: boolean;
  disabled?: boolean;
  /** In place of the sheet on a long press. */
  onPress?: () => void;
  shouldDisableLongPress?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
};

/** Keeps no state of its own: lists hand the same card one message after another. */
export function ChatCardComponent({
  isSending = false,
  shouldGroupMessage = false,
  shouldHighlight = false,
  hasToShowReplies = true,
  disabled = false,
  onPress,
  shouldDisableLongPress = false,
  onLayout,
  style,
  ...actionProps
}: ChatCardProps) {
  const { chatMessage, chatDetails, allowReplyInThread = true, inputRef } = actionProps;
  const { background } = useTheme();
  const haptics = useHaptics();
  const { goToChatThread, handleOpenMessageActions } = useCardActions(actionProps);

  const testID = `chat-card-${chatMessage.id}`;
  const isMessagePinned = isPinned(chatMessage, chatDetails);
  const isMessageBookmarked = isBookmarked(chatMessage);
  const isSpecial = isMessagePinned || isMessageBookmarked;

  const handleLongPress = () => {
    if (onPress) return onPress();
    if (shouldDisableLongPress || !isStored(chatMessage)) return;
    inputRef?.current?.blurContentEditor();
    haptics.light();
    handleOpenMessageActions();
  };

  return (
    <View
      testID={`${testID}-wrapper`}
      onLayout={onLayout}
      style={[
        { marginTop: shouldGroupMessage ? 0 : 12 },
        isSpecial && { backgroundColor: background.secondary },
        style,
      ]}
    >
      {shouldHighlight && <CardHighlight key={chatMessage.id} />}
      <Pressable
        testID={testID}
        // The texts and buttons in it are read one by one.
        accessibilityRole={undefined}
        // Also for a message that is being sent: it may be stored while the finger is on it.
        disabled={disabled}
        onPress={allowReplyInThread ? goToChatThread : undefined}
        onLongPress={handleLongPress}
        style={styles.card}
      >
        {isSpecial && (
          <HighlightedMessage
            isPinned={isMessagePinned}
            isBookmarked={isMessageBookmarked}
            testID={testID}
          />
        )}
        <View style={styles.row}>
          <ChatCardPhotoProfile chatMessage={chatMessage} shouldGroupMessage={shouldGroupMessage} />
          <View style={styles.body}>
            <LongPressContext value={handleLongPress}>
              <ChatCardBody
                chatMessage={chatMessage}
                allowReplyInThread={allowReplyInThread}
                isSending={isSending}
                shouldGroupMessage={shouldGroupMessage}
              />
            </LongPressContext>
            {isStored(chatMessage) && (
              <ChatCardFooter
                chatMessage={chatMessage}
                goToChatThread={goToChatThread}
                hasToShowReplies={hasToShowReplies}
                onLongPressReaction={actionProps.onLongPressReaction}
                onPressAllReactions={handleOpenMessageActions}
                onPressReaction={actionProps.onPressReaction}
              />
            )}
          </View>
        </View>
      </Pressable>
    </View>
  );
}

export const ChatCard = memo(ChatCardComponent, isSameCard);

const styles = StyleSheet.create({
  card: { width: '100%', paddingVertical: 2, paddingHorizontal: 20 },
  row: { width: '100%', flexDirection: 'row', gap: 12 },
  body: { flex: 1 },
});
