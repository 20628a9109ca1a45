import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import { useHaptics } from '@/components/sheets/useHaptics';
import type { ChatRoom } from '@/data/chat/records';

import { ChatRoomActions } from './ChatRoomActions';

type ChatRoomActionsValue = {
  openChatRoomActions: (room: ChatRoom) => void;
  closeChatRoomActions: () => void;
};

/** Of the screen's height; with large text the rows may need more. */
const SHEET_HEIGHT = 0.3;
const HANDLE_HEIGHT = 24;

/** Lets the finger feel the long press first. */
const OPENING_DELAY_MS = 200;

const ChatRoomActionsContext = createContext<ChatRoomActionsValue | null>(null);

export function useChatRoomActions(): ChatRoomActionsValue {
  const value = useContext(ChatRoomActionsContext);
  if (!value) {
    throw new Error('useChatRoomActions must be used within a ChatRoomActionsProvider');
  }
  return value;
}

/** The sheet of actions that a long press on a chat opens. */
export function ChatRoomActionsProvider({ children }: { children: ReactNode }) {
  const sheet = useRef<BottomSheetModal>(null);
  const haptics = useHaptics();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [room, setRoom] = useState<ChatRoom | null>(null);

  const closeChatRoomActions = () => sheet.current?.dismiss();
  const openChatRoomActions = (pressed: ChatRoom) => {
    setRoom(pressed);
    haptics.rigid();
    setTimeout(() => sheet.current?.present(), OPENING_DELAY_MS);
  };

  return (
    <ChatRoomActionsContext value={{ openChatRoomActions, closeChatRoomActions }}>
      {children}
      <BottomSheet isModal bottomSheetRef={sheet}>
        <View style={{ minHeight: SHEET_HEIGHT * height - HANDLE_HEIGHT, paddingBottom: bottom }}>
          {room && <ChatRoomActions room={room} onClose={closeChatRoomActions} />}
        </View>
      </BottomSheet>
    </ChatRoomActionsContext>
  );
}
