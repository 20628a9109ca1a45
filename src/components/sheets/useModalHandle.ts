import type { BottomSheetModal, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';

/**
 * Opens and closes a sheet. Calls are safe at any time, also during an animation: the last one
 * counts.
 */
export type SheetHandle = Record<'present' | 'dismiss' | 'close', () => void>;

type Events = Pick<BottomSheetModalProps, 'onChange' | 'onDismiss'>;

/**
 * Queues calls while the sheet is animated. The library ignores them then, and a sheet that is
 * dismissed while it is closed never opens again.
 */
export function useModalHandle(
  handle: Ref<SheetHandle> | undefined,
  { onChange, onDismiss }: Events,
) {
  const modal = useRef<BottomSheetModal>(null);
  const state = useRef<'closed' | 'opening' | 'open' | 'closing'>('closed');
  const isWanted = useRef(false);
  const [isClosing, setIsClosing] = useState(false);

  const present = () => {
    isWanted.current = true;
    setIsClosing(false);
    if (state.current === 'closing') return;
    if (state.current === 'closed') state.current = 'opening';
    modal.current?.present();
  };
  const dismiss = () => {
    isWanted.current = false;
    setIsClosing(true);
    if (state.current !== 'open') return;
    state.current = 'closing';
    modal.current?.dismiss();
  };
  useImperativeHandle(handle, () => ({ present, dismiss, close: dismiss }));

  const events: Events = {
    onChange(...change) {
      onChange?.(...change);
      if (state.current !== 'opening') return;
      state.current = 'open';
      if (!isWanted.current) dismiss();
    },
    onDismiss() {
      const isWantedAgain = state.current === 'closing' && isWanted.current;
      state.current = 'closed';
      onDismiss?.();
      if (isWantedAgain) present();
    },
  };
  return { modal, events, dismiss, isClosing };
}
