import { type Ref, useImperativeHandle, useState } from 'react';

import { useTheme } from '@/components/theme/useTheme';

import { type DisplayType, displayStyles } from './displayStyles';
import { TextLink } from './TextLink';
import { type OtherTextProps, TextWrapper } from './TextWrapper';

export type DisplayHandle = { clearSelection: () => void };

export type DisplayProps = Omit<OtherTextProps, 'onPress'> & {
  ref?: Ref<DisplayHandle>;
  type?: DisplayType;
  /** Opened on press, before `onPress` is called. */
  link?: string;
  onPress?: () => void;
  /** Told which text holds the selection, so that a screen can clear it on a tap elsewhere. */
  onSetActive?: (text?: DisplayHandle) => void;
};

/** The time that the platform needs to notice that a text is no longer selectable. */
const SELECTION_OFF_MS = 50;

export function Display({
  ref,
  type = 'body',
  link,
  onPress,
  selectable = false,
  onSetActive,
  ellipsizeMode,
  ...otherProps
}: DisplayProps) {
  const { background } = useTheme();
  const [isSelectionOn, setIsSelectionOn] = useState(true);

  const handle: DisplayHandle = {
    clearSelection() {
      if (!selectable) return;
      setIsSelectionOn(false);
      setTimeout(() => setIsSelectionOn(true), SELECTION_OFF_MS);
      onSetActive?.();
    },
  };
  useImperativeHandle(ref, () => handle);

  const textProps = {
    ...displayStyles[type],
    // A selectable text is not cut with an ellipsis at its end.
    selectable: selectable && isSelectionOn && ellipsizeMode !== 'tail',
    selectionColor: background.button || background.brand,
    ellipsizeMode,
    onLongPress: selectable ? () => onSetActive?.(handle) : undefined,
    ...otherProps,
  };
  return link ? (
    <TextLink {...textProps} link={link} onOpened={onPress} />
  ) : (
    <TextWrapper {...textProps} onPress={onPress && (() => onPress())} />
  );
}
