import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import { useSheet } from '@/components/sheets/useSheet';

import { MessageActions, type MessageActionsConfig } from './MessageActions';

type MessageActionsValue = {
  openMessageActionsWithConfig: (config: MessageActionsConfig) => void;
  closeMessageActions: () => void;
};

/** Messages are also drawn where nothing can be done with them: there the record is empty. */
const MessageActionsContext = createContext<Partial<MessageActionsValue>>({});

export const useMessageActions = () => useContext(MessageActionsContext);

/** One sheet for all messages of a screen. */
export function MessageActionsProvider({ children }: { children: ReactNode }) {
  const { sheet, open, close } = useSheet();
  const cancelOpening = useRef(() => {});
  // Kept when the sheet closes: it still shows while it glides away.
  const [config, setConfig] = useState<MessageActionsConfig>();

  useEffect(() => () => cancelOpening.current(), []);

  // Every message reads them, so they never change.
  const [actions] = useState<MessageActionsValue>(() => ({
    openMessageActionsWithConfig(newConfig) {
      setConfig(newConfig);
      cancelOpening.current();
      cancelOpening.current = open();
    },
    closeMessageActions() {
      cancelOpening.current();
      close();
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
