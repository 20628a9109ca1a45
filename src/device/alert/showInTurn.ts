import type { AlertButton } from 'react-native';

import type { ShowAlert } from './types';

export type WaitingAlert = { title: string; message?: string; buttons?: AlertButton[] };

/**
 * Shows alerts that come together in turn, but a notice, which has no buttons of its own, only once
 * until it is closed. While the app isn't in front they wait for `showAgain`.
 */
export function showInTurn(
  open: (alert: WaitingAlert, onClose: () => void) => void,
  isAppInFront = () => true,
) {
  const waiting: WaitingAlert[] = [];
  let shown: WaitingAlert | undefined;

  const showNext = () => {
    const next = isAppInFront() ? waiting.shift() : undefined;
    shown = next;
    if (next) open(next, () => shown === next && showNext());
  };
  const showAlert: ShowAlert = (title, message, buttons) => {
    const isNotice = !buttons?.length;
    const isSame = (other?: WaitingAlert) =>
      other && !other.buttons && other.title === title && other.message === message;
    if (!isNotice || ![shown, ...waiting].some(isSame)) {
      waiting.push({ title, message, buttons: isNotice ? undefined : buttons });
    }
    if (!shown) showNext();
  };
  /** Opens the alert in view anew, if there is one, and else the next. */
  const showAgain = () => {
    // A copy, as the former one is still said to have closed.
    if (shown) waiting.unshift({ ...shown });
    showNext();
  };
  return { showAlert, showAgain };
}
