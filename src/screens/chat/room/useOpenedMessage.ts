import { useState } from 'react';

/** The message that a room is opened at, until the member goes on to the newest ones. */
export function useOpenedMessage(messageId: number | undefined) {
  const [leftId, setLeftId] = useState<number>();
  const [openingKey, setOpeningKey] = useState(0);
  return {
    scrollToMessageId: messageId === leftId ? undefined : messageId,
    openingKey,
    /** Shows the message once more, wherever the member has scrolled since. */
    openAgain() {
      setLeftId(undefined);
      setOpeningKey((key) => key + 1);
    },
    onLeaveMessage: () => setLeftId(messageId),
  };
}
