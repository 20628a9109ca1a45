import type { Ref } from 'react';

export type KeyboardOpenerHandle = {
  /** Sees to it that the keyboard is up, or on its way, when the view takes the focus. */
  openFor: (takeFocus: () => void) => void;
};

/** Stands unseen beside a web view whose page the app focuses. */
export type KeyboardOpenerProps = { ref: Ref<KeyboardOpenerHandle> };
