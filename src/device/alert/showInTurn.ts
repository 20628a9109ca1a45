import type { AlertButton } from 'react-native';

import type { ShowAlert } from './types';

export type WaitingAlert = { title: string; message?: string; buttons?: AlertButton[] };

/** Should the system never say that an alert has closed, the next one comes all the same. */
const LONGEST_WAIT_MS = 60_000;

/**
 * Shows alerts that come together in turn, but a notice, which has no buttons of its own, only once
 * until it is closed.
 */
export function showInTurn(open: (alert: WaitingAlert, onClose: () => void) => void): ShowAlert {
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
    const isStuck = Date.now() - shownAt > LONGEST_WAIT_MS;
    if (isNotice && !isStuck && [shown, ...waiting].some(isSame)) return;
    waiting.push({ title, message, buttons: isNotice ? undefined : buttons });
    if (!shown || isStuck) showNext();
  };
}
