import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { asList } from '@/api/query/asList';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutate } from '@/api/query/useMutation';
import { getMessageReactionCreationUrl } from '@/api/urls/chat';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';

import { getChatRoomMessagesKey, getMessagePlaces } from './messageKeys';
import type { ChatMessageReaction, ChatRoomMessage } from './records';

type Room = { chatRoomUuid: string; parentMessageId?: number | null };
type Reaction = { chatRoomMessageId: number; emoji: string };

/** Optimistic update: adds the member's reaction to a message, or takes it back. */
export function useChatReactionsApi({ chatRoomUuid, parentMessageId }: Room) {
  return {
    reactToMessage: useReactionChange('POST', chatRoomUuid, parentMessageId),
    removeReactionToMessage: useReactionChange('DELETE', chatRoomUuid, parentMessageId),
  };
}

function useReactionChange(
  method: 'POST' | 'DELETE',
  chatRoomUuid: string,
  parentMessageId: Room['parentMessageId'],
) {
  const communityId = useCommunityId();
  const memberId = Number(useCommunityMemberContext().currentCommunityMember?.id ?? 0);

  return useMutate(
    ({ chatRoomMessageId, emoji }: Reaction) => {
      const body = JSON.stringify({ chat_room_message: chatRoomMessageId, emoji });
      return fetchRequest(getMessageReactionCreationUrl({ communityId }), { method, body }, true);
    },
    {
      refusal: 'errors.unableToReactToMessage',
      scope: ({ chatRoomMessageId, emoji }) => `react-${chatRoomMessageId}-${emoji}`,
      optimistic: ({ chatRoomMessageId, emoji }) =>
        patchRecord<ChatRoomMessage>(
          getMessagePlaces(communityId, chatRoomUuid),
          chatRoomMessageId,
          (message) => {
            const reactions = getReactions(message);
            const changed = changeReaction(reactions, emoji, memberId, method === 'POST');
            return changed === reactions ? {} : { reactions: changed };
          },
        ),
      onSuccess() {
        if (!parentMessageId) return;
        const thread = { communityId, chatRoomUuid, parentMessageId };
        void apiClient.invalidateQueries(getChatRoomMessagesKey(thread));
      },
    },
  );
}

/** Includes reactions with a count of 0. */
export const getReactions = ({ reactions }: Pick<ChatRoomMessage, 'reactions'>) =>
  asList(reactions);

/** Idempotent: gives the same list when the member's reaction is already as wanted. */
export function changeReaction(
  reactions: ChatMessageReaction[],
  emoji: string,
  memberId: number,
  isWanted: boolean,
): ChatMessageReaction[] {
  const reaction = reactions.find((one) => one.emoji === emoji);
  const memberIds = asList(reaction?.community_member_ids);
  if (memberIds.includes(memberId) === isWanted) return reactions;

  const changed: ChatMessageReaction = {
    ...reaction,
    emoji,
    count: (reaction?.count ?? 0) + (isWanted ? 1 : -1),
    community_member_ids: isWanted
      ? [...memberIds, memberId]
      : memberIds.filter((id) => id !== memberId),
  };
  return reaction
    ? reactions.map((one) => (one === reaction ? changed : one))
    : [...reactions, changed];
}
