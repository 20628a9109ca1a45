import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { Rows } from '@/components/lists/Rows';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

import type { SuggestionListProps } from '../editorTypes';

type Props<Suggestion> = SuggestionListProps<Suggestion> & {
  /** What a row shows. */
  children: (suggestion: Suggestion) => ReactNode;
  /** A row of grey shapes. */
  placeholder: ReactNode;
  emptyText: string;
};

const DEFAULT_BOTTOM = 40;
const ROWS_IN_VIEW = 3;
const ROW_HEIGHT = 40;
export const LARGEST_LIST_HEIGHT = 140;
const SMALLEST_LIST_HEIGHT = 2 * ROW_HEIGHT;
/** That of a chat room with a pinned message. */
const HIGHEST_HEADER = 110;

/** Floats above the text field that it suggests something for, or with `top` over it. */
export function SuggestionList<Suggestion extends { id: number | string; name: string }>({
  suggestions,
  isLoading,
  onSelect,
  bottom,
  top,
  children,
  placeholder,
  emptyText,
}: Props<Suggestion>) {
  const { background, border } = useTheme();
  const colors = { backgroundColor: background.primary, borderColor: border.primary };
  const place = top === undefined ? { bottom: bottom || DEFAULT_BOTTOM } : { top };
  const hasMoreRows = suggestions.length > ROWS_IN_VIEW;
  const insets = useSafeAreaInsets();
  const box = useRef<View>(null);
  const [maxHeight, setMaxHeight] = useState(LARGEST_LIST_HEIGHT);

  /** On a low phone the keyboard leaves so little room that the best rows would lie below the header. */
  const fitBelowHeader = () =>
    box.current?.measureInWindow((_x, y, _width, height) => {
      const hidden = insets.top + HIGHEST_HEADER - y;
      if (hidden > 0) setMaxHeight(Math.max(SMALLEST_LIST_HEIGHT, height - hidden));
    });
  return (
    <View
      ref={box}
      onLayout={top === undefined ? fitBelowHeader : undefined}
      style={[styles.box, colors, place, { maxHeight }]}
    >
      <ScrollView
        keyboardShouldPersistTaps="always"
        contentContainerStyle={hasMoreRows && styles.spaceAtEnd}
      >
        <Rows
          data={suggestions}
          renderItem={(suggestion) => (
            <Pressable
              accessibilityLabel={suggestion.name}
              onPress={() => onSelect(suggestion)}
              style={styles.row}
            >
              {children(suggestion)}
            </Pressable>
          )}
        />
        {suggestions.length === 0 &&
          (isLoading ? (
            [0, 1, 2, 3].map((row) => (
              <View key={row} style={styles.row}>
                {placeholder}
              </View>
            ))
          ) : (
            <View style={styles.row}>
              <Display>{emptyText}</Display>
            </View>
          ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: 10,
    right: 10,
    zIndex: 1,
    borderWidth: 1,
    borderRadius: 8,
    overflow: 'hidden',
  },
  spaceAtEnd: { paddingBottom: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: ROW_HEIGHT,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
});
