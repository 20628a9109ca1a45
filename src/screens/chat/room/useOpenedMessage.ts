import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

/** The message that a room is opened at, until the member goes on to the newest ones. */
export function useOpenedMessage(messageId: number | undefined) {
  // Each navigation to this screen brings a new params object, even when it leads to the same
  // message.
  const { params: way } = useRoute();
  const [opening, setOpening] = useState({ way, key: 0, isLeft: false });
  /** Shows the message once more, wherever the member has scrolled since. */
  const openAgain = () => setOpening({ way, key: opening.key + 1, isLeft: false });
  if (opening.way !== way) openAgain();
  return {
    scrollToMessageId: opening.isLeft ? undefined : messageId,
    openingKey: opening.key,
    openAgain,
    onLeaveMessage: () => setOpening({ ...opening, isLeft: true }),
  };
}
