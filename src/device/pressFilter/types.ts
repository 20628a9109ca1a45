import type { GestureResponderEvent, ViewProps } from 'react-native';

export type PressFilterProps = ViewProps & {
  /** Asked when a finger comes down: whether nothing below hears of this press. Scrolling does. */
  isIgnored: (event: GestureResponderEvent) => boolean;
};
