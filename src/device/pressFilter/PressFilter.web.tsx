import { useRef } from 'react';
import { View } from 'react-native';

import type { PressFilterProps } from './types';

/** In browsers a button hears of a press by its click, whoever has taken the touch. */
export function PressFilter({ isIgnored, ...viewProps }: PressFilterProps) {
  const wasIgnored = useRef(false);
  return (
    <div
      style={{ display: 'contents' }}
      onClickCapture={(event) => {
        if (wasIgnored.current) event.stopPropagation();
        // A key or a screen reader clicks without a touch before it.
        wasIgnored.current = false;
      }}
    >
      <View
        {...viewProps}
        onStartShouldSetResponderCapture={(event) => (wasIgnored.current = isIgnored(event))}
      />
    </div>
  );
}
