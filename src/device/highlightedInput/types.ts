import type { Ref } from 'react';
import type { TextInput, TextInputProps, TextStyle } from 'react-native';

export type HighlightedInputProps = Omit<
  TextInputProps,
  'value' | 'defaultValue' | 'children' | 'multiline' | 'selection' | 'onSelectionChange' | 'style'
> & {
  ref?: Ref<TextInput>;
  /** The whole text, cut where its look changes. */
  pieces: { text: string; isHighlighted: boolean }[];
  /** Takes the place of the cursor, or the end of what is selected. */
  onMoveCursor: (position: number) => void;
  /** A browser takes the colour alone and makes the letters bold by itself. */
  highlight: { color: string; fontFamily?: string };
  textStyle: TextStyle;
  /** The field grows with its text from one to the other, then scrolls. */
  minHeight?: number;
  maxHeight?: number;
};
