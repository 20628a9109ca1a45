import type { KeyboardInLists } from './types';

/** It goes when the list is dragged, and stays when something in the list is tapped. */
export const keyboardInLists: KeyboardInLists = {
  keyboardDismissMode: 'on-drag',
  keyboardShouldPersistTaps: 'handled',
};
