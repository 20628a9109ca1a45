import { Text, TextInput } from 'react-native';

import type { HighlightedInputProps } from './types';

/**
 * A text field of several lines in which parts of the text stand out. When the app changes the
 * text, the cursor keeps its distance to the end.
 */
export function HighlightedInput({
  pieces,
  highlight,
  textStyle,
  minHeight,
  maxHeight,
  onMoveCursor,
  ...inputProps
}: HighlightedInputProps) {
  return (
    <TextInput
      {...inputProps}
      onSelectionChange={({ nativeEvent }) => onMoveCursor(nativeEvent.selection.end)}
      multiline
      textAlignVertical="top"
      style={[textStyle, { padding: 0, minHeight, maxHeight }]}
    >
      <Text>
        {pieces.map(({ text, isHighlighted }, index) => (
          <Text key={index} style={isHighlighted && highlight}>
            {text}
          </Text>
        ))}
      </Text>
    </TextInput>
  );
}
