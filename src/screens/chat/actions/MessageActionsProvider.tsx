import { createContext, type ReactNode, useContext, useState } from 'react';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { t } from '@/i18n/translate';

import { MessageActions, type MessageActionsConfig } from './MessageActions';

type MessageActionsValue = {
  /** Gives a function that closes the sheet as long as it is about this message. */
  openMessageActionsWithConfig: (config: MessageActionsConfig) => () => void;
  closeMessageActions: () => void;
};

/** Messages are also drawn where nothing can be done with them: there the record is empty. */
const MessageActionsContext = createContext<Partial<MessageActionsValue>>({});

export const useMessageActions = () => useContext(MessageActionsContext);

/** One sheet for all messages of a screen. */
export function MessageActionsProvider({ children }: { children: ReactNode }) {
  const { sheet, open, close } = useSheet();
  // Kept when the sheet closes: it still shows while it glides away.
  const [config, setConfig] = useState<MessageActionsConfig>();

  // Every message reads these functions, so they never change.
  const [actions] = useState<MessageActionsValue>(() => ({
    openMessageActionsWithConfig(newConfig) {
      setConfig(newConfig);
      return open();
    },
    closeMessageActions: close,
  }));

  return (
    <MessageActionsContext value={actions}>
      {children}
      <BottomSheet
        isModal
        accessibilityLabel={t('bottomSheetOptions.selectAnOption')}
        bottomSheetRef={sheet}
        snapPoints={undefined}
      >
        {config && <MessageActions {...config} onClose={close} />}
      </BottomSheet>
    </MessageActionsContext>
  );
}
