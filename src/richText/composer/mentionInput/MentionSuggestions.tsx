import { useRef, useState } from 'react';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';

import { keepFieldFocused } from '@/components/buttons/keepFieldFocused';
import { useMentionsApi } from '@/data/mentions/queries';
import type { MentionToken } from '@/data/richText/mentionTokens';

import { InputSuggestions } from '../suggestions/InputSuggestions';
import { LARGEST_LIST_HEIGHT } from '../suggestions/SuggestionList';

type MentionSuggestionsProps = {
  /** What was typed behind "@". */
  word: string;
  /** All that the field shows up to the cursor. */
  textBefore: string;
  textStyle: TextStyle;
  /** With the text size set on the device. */
  lineHeight: number;
  /** A longer text is scrolled. */
  fieldHeight: number;
  /** Where the keyboard begins, or the screen ends. */
  screenEnd: number;
  spaceId?: number;
  attributeToUse: 'user_id' | 'sgid';
  onSelect: (mention: MentionToken) => void;
};

const GAP = 6;

/** About the height of the buttons that a screen has at its lower end. */
const BARS_HEIGHT = 100;

/**
 * The members whom a word behind "@" may mean, below the line in which it is typed, or above where
 * there is no room below.
 */
export function MentionSuggestions({
  word,
  textBefore,
  textStyle,
  lineHeight,
  fieldHeight,
  screenEnd,
  spaceId,
  attributeToUse,
  onSelect,
}: MentionSuggestionsProps) {
  // Also asked without a word, so that the first members are there when one is begun.
  const { mentions, isLoading } = useMentionsApi({
    query: word,
    spaceId: String(spaceId ?? ''),
    shouldShowSpaceMentions: false,
  });
  const ruler = useRef<Text>(null);
  const [line, setLine] = useState<{ end: number; hasRoomBelow: boolean }>();
  if (!word) return null;

  const measure = () =>
    ruler.current?.measureInWindow((_x, y, _width, height) => {
      const end = Math.min(height, fieldHeight);
      const roomBelow = screenEnd - BARS_HEIGHT - (y + end);
      setLine({ end, hasRoomBelow: roomBelow > LARGEST_LIST_HEIGHT });
    });
  return (
    <>
      <Text ref={ruler} aria-hidden onLayout={measure} style={[textStyle, styles.ruler]}>
        {textBefore}
      </Text>
      {line && (
        <View {...keepFieldFocused} style={[styles.line, { top: line.end }]}>
          <InputSuggestions
            suggestions={mentions.flatMap((member) => {
              const id = member[attributeToUse];
              return id ? { ...member, id } : [];
            })}
            isLoading={isLoading}
            onSelect={({ name, id }) => onSelect({ name, id: String(id) })}
            {...(line.hasRoomBelow ? { top: GAP } : { bottom: lineHeight + GAP })}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  ruler: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  line: { position: 'absolute', left: 0, right: 0, height: 0 },
});
