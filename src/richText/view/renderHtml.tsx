import { DomUtils, parseDocument } from 'htmlparser2';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import type { Theme } from '@/components/theme/theme';
import { scale } from '@/components/typography/scale';

/** A cut may fall inside a tag: "a word <stro...". */
const CUT_TAG = /<\/?[a-z]{0,6}\.\.\.$/;

const BOLD_TAG = /<(\/?)(?:strong|mark)>/;

/** Parsing is slow for a list, and few texts have any. */
const decodeEntities = (text: string) =>
  text.includes('&') ? DomUtils.textContent(parseDocument(text.replaceAll('<', '&lt;'))) : text;

/**
 * Draws a title or an excerpt in which matches are marked. The text around the marks is whatever
 * members named things, so only the marks count as tags; any other tag shows as it was typed.
 */
export const renderHtml = ({
  html,
  fontSize,
  style,
  tagsStyles,
  theme,
}: {
  html: string;
  fontSize?: number;
  style?: StyleProp<TextStyle>;
  tagsStyles?: { strong?: StyleProp<TextStyle> };
  theme: Theme;
}) => {
  const baseStyle: TextStyle = {
    fontSize: scale(fontSize ?? 16),
    lineHeight: scale((fontSize ?? 16) * 1.5),
    color: theme.labels.primary,
  };
  const oneLine = html.replace(/\s+/g, ' ').trim();
  // Texts and the slashes of the tags between them take turns.
  const parts = oneLine.replace(CUT_TAG, '...').split(BOLD_TAG);
  return (
    <Text selectable style={[baseStyle, style]}>
      {parts.map((part, index) => {
        if (index % 2 === 1 || !part) return null;
        const text = decodeEntities(part);
        const isBold = parts[index - 1] === '';
        if (!isBold) return text;
        return (
          <Text key={index} style={[styles.strong, tagsStyles?.strong]}>
            {text}
          </Text>
        );
      })}
    </Text>
  );
};

const styles = StyleSheet.create({ strong: { fontWeight: 'bold' } });
