import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import { useHaptics } from '@/components/sheets/useHaptics';

import { MessageActions, type MessageActionsConfig } from './MessageActions';

type MessageActionsValue = {
  openMessageActionsWithConfig: (config: MessageActionsConfig) => void;
  closeMessageActions: () => void;
};

/** Messages are also drawn where nothing can be done with them: there the record is empty. */
const MessageActionsContext = createContext<Partial<MessageActionsValue>>({});

export const useMessageActions = () => useContext(MessageActionsContext);

/** The press is felt before the sheet comes. */
const OPENING_DELAY_MS = 200;

/** One sheet for all messages of a screen. */
export function MessageActionsProvider({ children }: { children: ReactNode }) {
  const sheet = useRef<BottomSheetModal>(null);
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  const haptics = useHaptics();
  // Kept when the sheet closes: it still shows while it glides away.
  const [config, setConfig] = useState<MessageActionsConfig>();

  useEffect(() => () => clearTimeout(opening.current), []);

  // Every message reads them, so they never change.
  const [actions] = useState<MessageActionsValue>(() => ({
    openMessageActionsWithConfig(newConfig) {
      setConfig(newConfig);
      haptics.rigid();
      clearTimeout(opening.current);
      opening.current = setTimeout(() => sheet.current?.present(), OPENING_DELAY_MS);
    },
    closeMessageActions() {
      clearTimeout(opening.current);
      sheet.current?.dismiss();
    },
  }));

  return (
    <MessageActionsContext value={actions}>
      {children}
      <BottomSheet isModal bottomSheetRef={sheet} snapPoints={undefined}>
        {config && <MessageActions {...config} onClose={actions.closeMessageActions} />}
      </BottomSheet>
    </MessageActionsContext>
  );
}
