import { createContext, type ReactNode, useContext, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import type { ChatRoom } from '@/data/chat/records';
import { t } from '@/i18n/translate';

import { ChatRoomActions } from './ChatRoomActions';

type ChatRoomActionsValue = {
  openChatRoomActions: (room: ChatRoom) => void;
  closeChatRoomActions: () => void;
};

/** Of the screen's height; with large text the rows may need more. */
const SHEET_HEIGHT = 0.3;
const HANDLE_HEIGHT = 24;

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
  const { sheet, open, close } = useSheet();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // `onClose` closes only the sheet that it belongs to: a request may be answered when the sheet of
  // another chat is open.
  const [shown, setShown] = useState<{ room: ChatRoom; onClose: () => void }>();

  const openChatRoomActions = (room: ChatRoom) => setShown({ room, onClose: open() });

  return (
    <ChatRoomActionsContext value={{ openChatRoomActions, closeChatRoomActions: close }}>
      {children}
      <BottomSheet
        isModal
        accessibilityLabel={t('bottomSheetOptions.selectAnOption')}
        bottomSheetRef={sheet}
      >
        <View style={{ minHeight: SHEET_HEIGHT * height - HANDLE_HEIGHT, paddingBottom: bottom }}>
          {shown && <ChatRoomActions {...shown} />}
        </View>
      </BottomSheet>
    </ChatRoomActionsContext>
  );
}
