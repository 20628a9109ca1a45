import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { ScrollView, Text, TextInput, View, type TextStyle } from 'react-native';

import type { HighlightedInputProps } from './types';

/** A letter that is thicker, but not wider: the text above must keep to the text below. */
const bold = { WebkitTextStroke: '0.5px' } as TextStyle;

const unseen = { color: 'transparent' };

/**
 * A browser's text field has one look. So its own text stays unseen, and the same text lies above it
 * in colours.
 */
export function HighlightedInput({
  ref,
  pieces,
  highlight,
  textStyle,
  minHeight,
  maxHeight,
  onChangeText,
  onMoveCursor,
  ...inputProps
}: HighlightedInputProps) {
  const text = pieces.map((piece) => piece.text).join('');
  const field = useRef<TextInput>(null);
  const getArea = () => field.current as unknown as HTMLTextAreaElement;
  useImperativeHandle(ref, () => field.current!);

  const typed = useRef(text);
  const distanceToEnd = useRef(0);
  const moveCursor = (position: number) => {
    distanceToEnd.current = typed.current.length - position;
    onMoveCursor(position);
  };
  useLayoutEffect(() => {
    if (typed.current === text) return;
    typed.current = text;
    const position = Math.max(0, text.length - distanceToEnd.current);
    getArea().setSelectionRange(position, position);
  }, [text]);

  return (
    <ScrollView style={{ maxHeight, flexGrow: 0 }} keyboardShouldPersistTaps="always">
      <View style={{ minHeight }}>
        <TextInput
          {...inputProps}
          ref={field}
          multiline
          value={text}
          onChangeText={(next) => {
            typed.current = next;
            onChangeText?.(next);
            // A word that a keyboard composes tells of no other change of the cursor.
            moveCursor(getArea().selectionEnd);
          }}
          onSelectionChange={({ nativeEvent }) => moveCursor(nativeEvent.selection.end)}
          style={[textStyle, unseen, fill, { caretColor: textStyle.color } as TextStyle]}
        />
        <Text aria-hidden style={[textStyle, above]}>
          {pieces.map((piece, index) => (
            <Text key={index} style={piece.isHighlighted && [bold, { color: highlight.color }]}>
              {piece.text}
            </Text>
          ))}
          {/* An empty last line has its height, too. */}
          {'\u200b'}
        </Text>
      </View>
    </ScrollView>
  );
}

const fill = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  overflow: 'hidden',
  outlineStyle: 'solid',
  outlineWidth: 0,
} as const;

const above = { pointerEvents: 'none', userSelect: 'none' } as const;
