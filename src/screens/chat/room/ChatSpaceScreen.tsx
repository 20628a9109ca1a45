import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useLayoutEffect } from 'react';

import { RefusedError } from '@/api/RefusedError';
import { RetryView } from '@/components/containers/RetryView';
import { toMessageId } from '@/data/chat/messageKeys';
import { useGetChatRoomMessagesWebSocket } from '@/data/chat/useRoomMessages';
import { hasLockScreen, isClosedToViewer } from '@/data/spaces/lock';
import { useGetSpaceApi } from '@/data/spaces/queries';
import type { Space } from '@/data/spaces/records';
import { useUnlockSpace } from '@/data/spaces/unlocking';
import { useSpaceSetup } from '@/data/spaces/useSpaceSetup';
import { unlockOrientation } from '@/device/orientation/orientation';
import type { EmbeddableScreenProps } from '@/routes/routes';
import { getSpaceScreenRightHeader } from '@/screens/spaces/header/SpaceScreenHeaderRight';
import { getSpaceScreenHeaderTitle } from '@/screens/spaces/header/SpaceScreenHeaderTitle';
import { LockScreen } from '@/screens/spaces/lockScreen/LockScreen';
import { PrivateSpaceTemplate } from '@/screens/spaces/lockScreen/PrivateSpaceTemplate';

import { ChatProviders } from './ChatProviders';
import { ChatRoomTemplate } from './ChatRoomTemplate';
import { ClosedRoom } from './ClosedRoom';
import { useChatRoom } from './useChatRoom';
import { useOpenedMessage } from './useOpenedMessage';
import { useRoomReadMark } from './useRoomReadMark';

/** The room of a chat space. */
export function ChatSpaceScreen({
  route,
  paramsFromProps,
}: EmbeddableScreenProps<'ChatSpaceScreen'>) {
  const params = route?.params;
  const { space, shownSpace, error, refetch } = useEnteredSpace(
    paramsFromProps?.spaceId ?? params?.spaceId,
  );
  const { unlockSpaceContent } = useUnlockSpace({ onUnlockSuccess: () => void refetch() });
  const parentMessageId = toMessageId(params?.parentMessageId);
  useSpaceHeader(shownSpace);
  useSpaceSetup(space);
  useEffect(() => {
    unlockOrientation().catch((error: unknown) => console.warn('unlockOrientation', error));
  }, []);

  const close = (page?: ReactNode) => (
    <ClosedRoom chatRoomUuid={shownSpace?.chat_room_uuid}>{page}</ClosedRoom>
  );
  if (space && hasLockScreen(space)) {
    return close(
      <LockScreen
        blocks={space.lock_screen_blocks ?? []}
        unlockSpaceContent={unlockSpaceContent}
      />,
    );
  }
  if (space && isClosedToViewer(space)) return close(<PrivateSpaceTemplate />);
  if (error && !space) {
    return error instanceof RefusedError ? close() : <RetryView onRetry={() => void refetch()} />;
  }
  return (
    <ChatProviders>
      <SpaceRoom
        key={space?.chat_room_uuid}
        space={space}
        // A notification about a reply names only the message above it.
        messageId={
          toMessageId(paramsFromProps?.messageId) ??
          toMessageId(params?.scrollToMessageId) ??
          parentMessageId
        }
        parentMessageId={parentMessageId}
      />
    </ChatProviders>
  );
}

type SpaceRoomProps = { space?: Space; messageId?: number; parentMessageId?: number };

function SpaceRoom({ space, messageId, parentMessageId }: SpaceRoomProps) {
  const chatRoomUuid = space?.chat_room_uuid ?? '';
  const { openAgain: _openAgain, ...opened } = useOpenedMessage(messageId);
  const messages = useGetChatRoomMessagesWebSocket({
    chatRoomUuid,
    messageId: opened.scrollToMessageId,
  });
  const room = useChatRoom({ chatRoomUuid });
  // Only for members, who also have the room in their list of chats.
  const newestId = space?.is_member ? messages.newestId : undefined;
  const onReachNewest = useRoomReadMark(chatRoomUuid, { ...messages, ...opened, newestId });
  return (
    <ChatRoomTemplate
      messages={{ ...messages, isLoading: messages.isLoading || !space }}
      room={room}
      draftKey={chatRoomUuid}
      roomName={space?.name}
      shouldShowNotMemberMessage={space && !space.is_member}
      parentMessageId={parentMessageId}
      {...opened}
      onReachNewest={onReachNewest}
    />
  );
}

/** The space of the room; for its members the listed record will do, which is there at once. */
function useEnteredSpace(spaceId: number | string | undefined) {
  const { space, shownSpace, error, refetch } = useGetSpaceApi(spaceId);
  return {
    space: space ?? (shownSpace?.is_member ? shownSpace : undefined),
    shownSpace,
    error,
    refetch,
  };
}

function useSpaceHeader(space: Space | undefined) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    if (!space) return;
    navigation.setOptions({
      headerShown: true,
      headerTitle: () => getSpaceScreenHeaderTitle(space),
      headerRight: () => getSpaceScreenRightHeader(space),
    });
  }, [navigation, space]);
}
