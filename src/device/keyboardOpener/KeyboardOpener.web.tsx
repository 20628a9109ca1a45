import { useImperativeHandle } from 'react';

import type { KeyboardOpenerProps } from './types';

/** A browser does it by itself. */
export function KeyboardOpener({ ref }: KeyboardOpenerProps) {
  useImperativeHandle(ref, () => ({ openFor: (takeFocus) => takeFocus() }));
  return null;
}
