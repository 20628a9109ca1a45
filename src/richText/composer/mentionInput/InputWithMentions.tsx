import { type ComponentProps, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';

import { useTheme } from '@/components/theme/useTheme';
import { getFontFamily } from '@/components/typography/getFontFamily';
import { scale } from '@/components/typography/scale';
import { HighlightedInput } from '@/device/highlightedInput/HighlightedInput';

import { MentionSuggestions } from './MentionSuggestions';
import { applyTyping, findMentionWord, getShownPieces, insertMention } from './mentionText';

type InputWithMentionsProps = Omit<
  ComponentProps<typeof HighlightedInput>,
  'pieces' | 'highlight' | 'onMoveCursor' | 'textStyle' | 'minHeight' | 'maxHeight'
> & {
  /** With a `MentionToken` for each mention. */
  value: string;
  onChangeText: (text: string) => void;
  /** What a token names its member by. */
  attributeToUse?: 'user_id' | 'sgid';
  /** Only its members can be mentioned; left out, those of the whole community. */
  spaceId?: number;
  /** The field is that many lines high at least. */
  numberOfLines?: number;
  /** What is to stay free below the field when it has grown. */
  inputMarginBottom?: number;
};

/** What stands around the field on a screen in which a member writes. */
const SPACE_AROUND = 348;
const SPACE_AROUND_OVER_KEYBOARD = 220.8;

const LEAST_LINES = 3;

const MENTION_COLOR = '#506CF0';

/** A text field of several lines in which members can be mentioned. */
export function InputWithMentions({
  value,
  onChangeText,
  attributeToUse = 'user_id',
  spaceId,
  numberOfLines = 1,
  inputMarginBottom = 0,
  onBlur,
  ...inputProps
}: InputWithMentionsProps) {
  const { labels } = useTheme();
  const { height: windowHeight, fontScale } = useWindowDimensions();
  const keyboardHeight = useKeyboardState(({ height }) => height);
  const [cursor, setCursor] = useState(0);
  const pieces = getShownPieces(value);
  const word = findMentionWord(value, cursor);

  const textStyle = {
    fontFamily: getFontFamily('400'),
    fontSize: scale(14),
    lineHeight: scale(20),
    color: labels.secondary,
  };
  const lineHeight = textStyle.lineHeight * fontScale;
  const around = keyboardHeight > 0 ? SPACE_AROUND_OVER_KEYBOARD : SPACE_AROUND;
  const maxHeight = Math.max(
    windowHeight - keyboardHeight - around - inputMarginBottom,
    LEAST_LINES * lineHeight,
  );
  return (
    <View style={styles.box}>
      <HighlightedInput
        placeholderTextColor={labels.tertiary}
        {...inputProps}
        pieces={pieces}
        highlight={{ color: MENTION_COLOR, fontFamily: getFontFamily('700') }}
        textStyle={textStyle}
        minHeight={Math.min(numberOfLines * lineHeight, maxHeight)}
        maxHeight={maxHeight}
        onChangeText={(typed) => onChangeText(applyTyping(value, typed))}
        onMoveCursor={setCursor}
        onBlur={(event) => {
          // Closes the suggestions.
          setCursor(0);
          onBlur?.(event);
        }}
      />
      <MentionSuggestions
        word={word}
        textBefore={pieces
          .map(({ text }) => text)
          .join('')
          .slice(0, cursor)}
        textStyle={textStyle}
        lineHeight={lineHeight}
        fieldHeight={maxHeight}
        screenEnd={windowHeight - keyboardHeight}
        spaceId={spaceId}
        attributeToUse={attributeToUse}
        onSelect={(member) => onChangeText(insertMention(value, cursor, member))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The suggestions lie over what follows.
  box: { width: '100%', zIndex: 1 },
});
