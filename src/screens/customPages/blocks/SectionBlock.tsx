/*
 * Draws a picture, a title and a text below one another, each only if it is there. The alignment
 * is looked up once and steers both where the parts stand and how the texts run. The settings
 * named in the signature shape the inner box and its parts, while the rest go to the BlockFrame
 * around it.
 */
import { StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native';

import { FlexibleCoverImage } from '@/components/images/FlexibleCoverImage';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { SectionBlockProps } from '@/data/customPages/records';

import { BlockFrame, toPoints } from './BlockFrame';

type Alignment = { alignItems: ViewStyle['alignItems']; textAlign: TextStyle['textAlign'] };

/**
 * Serves the map and the fallback alike, so a missing or unknown alignment looks just like
 * "flex-start".
 */
const LEFT: Alignment = { alignItems: 'flex-start', textAlign: 'left' };

/**
 * Layout and text use different words for the same thing, so each key carries both: "flex-end"
 * goes with "right". With "stretch" the parts widen, while their texts stay on the left.
 */
const alignments = new Map<string | undefined, Alignment>([
  ['flex-start', LEFT],
  ['center', { alignItems: 'center', textAlign: 'center' }],
  ['flex-end', { alignItems: 'flex-end', textAlign: 'right' }],
  ['stretch', { alignItems: 'stretch', textAlign: 'left' }],
]);

/** A picture, a title and a text in a box of their own. */
export function SectionBlock({
  image,
  title,
  description,
  alignment,
  titleColor = '#000',
  descriptionColor = '#000',
  borderRadius,
  spaceBetween,
  contentBackgroundOpacityAndColor = 'transparent',
  paddingLeftAndRight,
  paddingTopAndBottom,
  ...frame
}: SectionBlockProps) {
  // One of the three is enough. With none, paddings alone would still take up room, so the whole
  // block goes.
  if (!image && !title && !description) return null;
  const { alignItems, textAlign } = alignments.get(alignment) ?? LEFT;
  // The gap counts only between parts that are drawn: at 8 points, three parts get 16 in all and a
  // single part gets none. Only the top left radius is read, and it rounds all four corners.
  const box = {
    alignItems,
    gap: toPoints(spaceBetween),
    paddingHorizontal: toPoints(paddingLeftAndRight),
    paddingVertical: toPoints(paddingTopAndBottom),
    borderRadius: toPoints(borderRadius?.border_left_top_radius),
    backgroundColor: contentBackgroundOpacityAndColor,
  };
  return (
    <BlockFrame {...frame} testID="section-block-container" style={styles.frame}>
      <View testID="section-block-content-container" style={[styles.content, box]}>
        {Boolean(image) && (
          <View testID="section-block-test-image" style={styles.picture}>
            <FlexibleCoverImage
              testID="section-block-image"
              source={{ uri: image }}
              contentFit="cover"
              hasRadiusBorder={false}
              style={[styles.clear, { alignSelf: alignItems }]}
            />
          </View>
        )}
        {Boolean(title) && (
          <Title
            testID="section-block-title"
            type="large"
            fontSize={28}
            color={titleColor}
            textAlign={textAlign}
          >
            {title}
          </Title>
        )}
        {Boolean(description) && (
          <Display
            testID="section-block-description"
            fontSize={16}
            lineHeight={26}
            color={descriptionColor}
            textAlign={textAlign}
          >
            {description}
          </Display>
        )}
      </View>
    </BlockFrame>
  );
}

/**
 * The hidden overflow lets the rounded corners of the box cut the picture, too.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch' },
  content: { overflow: 'hidden' },
  picture: { width: '100%' },
  clear: { backgroundColor: 'transparent' },
});
