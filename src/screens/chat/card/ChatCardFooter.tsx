import { StyleSheet } from 'react-native';

import { asList } from '@/api/query/asList';
import { FacePile } from '@/components/avatars/FacePile';
import { Pressable } from '@/components/buttons/Pressable';
import { Display } from '@/components/typography/Display';
import { getReactions } from '@/data/chat/reactions';
import type { ChatRoomMessage } from '@/data/chat/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { t } from '@/i18n/translate';

import { KNOWN_REACTIONS_SET } from './knownReactions';
import { type ReactionHandlers, ReactionsBar } from './ReactionsBar';

type ChatCardFooterProps = ReactionHandlers & {
  chatMessage: ChatRoomMessage;
  goToChatThread: () => void;
  hasToShowReplies: boolean;
  onPressAllReactions: () => void;
};

/** The reactions and the way to the replies. Previews of messages, which take no reactions, have neither. */
export function ChatCardFooter({
  chatMessage,
  goToChatThread,
  hasToShowReplies,
  onPressReaction,
  ...barProps
}: ChatCardFooterProps) {
  const { currentCommunityMember } = useCommunityMemberContext();
  if (!onPressReaction) return null;

  const { id, replies_count, sender, thread_participants_preview } = chatMessage;
  const shown = getReactions(chatMessage).filter(
    ({ emoji, count }) => count > 0 && KNOWN_REACTIONS_SET.has(emoji),
  );
  return (
    <>
      {currentCommunityMember?.features?.chat_reactions_enabled && shown.length > 0 && (
        <ReactionsBar
          {...barProps}
          chatMessage={chatMessage}
          communityMemberId={Number(currentCommunityMember.id)}
          filteredReactions={shown}
          onPressReaction={onPressReaction}
          testID={`chat-card-${id}-reactions-bar`}
        />
      )}
      {hasToShowReplies && replies_count > 0 && (
        <Pressable onPress={goToChatThread} style={styles.replies}>
          <FacePile
            firstThreeMembers={asList(thread_participants_preview)}
            avatarImageSize="xs"
            size={3}
            hasToShowLabel={false}
          />
          <Display
            type="footnote-semibold"
            accessibilityLabel={`Replies Count For ${sender?.name}`}
            testID={`replies-text-${id}`}
          >
            {`${replies_count} ${t(replies_count === 1 ? 'chat.reply' : 'chat.replies')}`}
          </Display>
        </Pressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  replies: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    marginTop: 4,
    paddingVertical: 4,
    paddingRight: 8,
    borderRadius: 6,
  },
});
