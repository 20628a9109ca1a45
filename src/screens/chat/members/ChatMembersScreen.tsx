import { useChatRoomParticipants } from '@/data/chat/participants';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { ScreenProps } from '@/routes/routes';
import { MembersList } from '@/screens/members/list/MembersList';

/** Who is in a room. */
export function ChatMembersScreen({ route }: ScreenProps<'ChatMembers'>) {
  const { chatRoomUuid } = route.params;
  const communityId = useCommunityId();
  const { chatRoomParticipants, isLoading, ...query } = useChatRoomParticipants({
    chatRoomUuid,
    communityId,
  });
  return <MembersList members={chatRoomParticipants} isLoading={isLoading} query={query} />;
}
