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

export function Display({ selectable = false, ref, onSetActive, ...textProps }: DisplayProps) {
  // Most texts are plain ones, and lists are full of them.
  return selectable ? (
    <SelectableDisplay {...textProps} ref={ref} onSetActive={onSetActive} />
  ) : (
    <PlainDisplay {...textProps} selectable={false} />
  );
}

function SelectableDisplay({ ref, onSetActive, ...textProps }: Omit<DisplayProps, 'selectable'>) {
  const { background } = useTheme();
  const [isSelectionOn, setIsSelectionOn] = useState(true);

  const handle: DisplayHandle = {
    clearSelection() {
      setIsSelectionOn(false);
      setTimeout(() => setIsSelectionOn(true), SELECTION_OFF_MS);
      onSetActive?.();
    },
  };
  useImperativeHandle(ref, () => handle);

  return (
    <PlainDisplay
      // A selectable text is not cut with an ellipsis at its end.
      selectable={isSelectionOn && textProps.ellipsizeMode !== 'tail'}
      selectionColor={background.button || background.brand}
      onLongPress={() => onSetActive?.(handle)}
      {...textProps}
    />
  );
}

function PlainDisplay({
  type = 'body',
  link,
  onPress,
  ...textProps
}: Omit<DisplayProps, 'ref' | 'onSetActive'>) {
  return link ? (
    <TextLink {...displayStyles[type]} {...textProps} link={link} onOpened={onPress} />
  ) : (
    <TextWrapper {...displayStyles[type]} {...textProps} onPress={onPress && (() => onPress())} />
  );
}
