import type { ScrollViewProps } from 'react-native';

/** Serves as an effect as it stands: what it gives restores the default. */
export type PanWindowOverKeyboard = () => (() => void) | undefined;

/** How a list deals with the open keyboard. */
export type KeyboardInLists = Pick<
  ScrollViewProps,
  'keyboardDismissMode' | 'keyboardShouldPersistTaps'
>;
