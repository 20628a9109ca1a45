import { StyleSheet, View } from 'react-native';

import { asList } from '@/api/query/asList';
import { AddReactionIcon } from '@/components/icons/AddReactionIcon';
import { useTheme } from '@/components/theme/useTheme';
import type { ChatMessageReaction, ChatRoomMessage } from '@/data/chat/records';

import { EmojiMessageReaction } from './EmojiMessageReaction';
import { MessageReactionContainer } from './MessageReactionContainer';

export type ReactionHandlers = {
  onPressReaction?: (reaction: {
    chatMessage: ChatRoomMessage;
    emoji: string;
    hasReacted: boolean;
  }) => unknown;
  /** Shows who reacted. */
  onLongPressReaction?: (reaction: { chatMessage: ChatRoomMessage; emoji: string }) => unknown;
};

type ReactionsBarProps = ReactionHandlers & {
  chatMessage: ChatRoomMessage;
  communityMemberId: number;
  filteredReactions: ChatMessageReaction[];
  /** Offers all emojis. */
  onPressAllReactions: () => void;
  testID: string;
};

export function ReactionsBar({
  chatMessage,
  communityMemberId,
  filteredReactions,
  onLongPressReaction,
  onPressAllReactions,
  onPressReaction,
  testID,
}: ReactionsBarProps) {
  const { labels } = useTheme();
  return (
    <View testID={testID} style={styles.bar}>
      {filteredReactions.map(({ emoji, count, community_member_ids }) => {
        const hasReacted = asList(community_member_ids).includes(communityMemberId);
        return (
          <EmojiMessageReaction
            key={emoji}
            emoji={emoji}
            count={count}
            userHasReacted={hasReacted}
            onPress={() => onPressReaction?.({ chatMessage, emoji, hasReacted })}
            onLongPress={() => onLongPressReaction?.({ chatMessage, emoji })}
            testID={`${testID}-reaction-${emoji}`}
          />
        );
      })}
      <MessageReactionContainer
        accessibilityLabel="Add Reaction"
        userHasReacted={false}
        onPress={onPressAllReactions}
      >
        <AddReactionIcon size={16} color={labels.secondary} />
      </MessageReactionContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 6 },
});
