import type { AlertButton } from 'react-native';

import type { ShowAlert } from './types';

export type WaitingAlert = { title: string; message?: string; buttons?: AlertButton[] };

/**
 * Shows alerts that come together in turn, but a notice, which has no buttons of its own, only once
 * until it is closed. One that nobody has answered for `longestWaitMs` opens anew when another comes:
 * the system may have lost it.
 */
export function showInTurn(
  open: (alert: WaitingAlert, onClose: () => void) => void,
  longestWaitMs = Infinity,
): ShowAlert {
  const waiting: WaitingAlert[] = [];
  let shown: WaitingAlert | undefined;
  let shownAt = 0;

  const showNext = () => {
    const next = waiting.shift();
    shown = next;
    shownAt = Date.now();
    if (next) open(next, () => shown === next && showNext());
  };
  return (title, message, buttons) => {
    const isNotice = !buttons?.length;
    const isSame = (other?: WaitingAlert) =>
      other && !other.buttons && other.title === title && other.message === message;
    if (shown && Date.now() - shownAt > longestWaitMs) {
      // A copy, as the former one may still be said to have closed.
      waiting.unshift({ ...shown });
      shown = undefined;
    }
    if (!isNotice || ![shown, ...waiting].some(isSame)) {
      waiting.push({ title, message, buttons: isNotice ? undefined : buttons });
    }
    if (!shown) showNext();
  };
}
