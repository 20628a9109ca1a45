import {
  type CustomTagRendererRecord,
  type MixedStyleDeclaration,
  RenderHTML,
} from '@native-html/render';
import { memo } from 'react';
import { View } from 'react-native';

import { scale } from '@/components/typography/scale';

import { RichTextElementModels } from './elementModels';
import { useLinkSheet } from './useLinkSheet';

type TagStyles = Readonly<Record<string, MixedStyleDeclaration>>;

interface HtmlContentProps {
  html: string;
  renderers: CustomTagRendererRecord;
  color: string;
  tagsStyles?: TagStyles;
  /** In place of the one among the tag styles. */
  linkColor?: string;
  classesStyles?: TagStyles;
  isSelectable?: boolean;
  /** Names the whole content for screen readers, which still read the texts in it. */
  accessibilityLabel?: string;
}

/** Only tables and pictures of the renderer's own would need the real width. */
const CONTENT_WIDTH = 300;

/** The renderer and everything below it recurse, so markup may not nest without limit. */
const MAX_DEPTH = 60;

type ParentNode = { parent: ParentNode | null };

const isTooDeep = (_node: unknown, parent: ParentNode) => {
  let depth = 0;
  for (let node: ParentNode | null = parent; node && depth < MAX_DEPTH; node = node.parent) {
    depth += 1;
  }
  return depth >= MAX_DEPTH;
};

/** Tags of the display HTML such as "<poll />" would otherwise swallow whatever follows them. */
const PARSER_OPTIONS = { recognizeSelfClosing: true };

/** Draws display HTML with native texts and views. It is drawn again only when its input changes. */
export const HtmlContent = memo(function HtmlContent({
  html,
  renderers,
  color,
  tagsStyles,
  linkColor,
  classesStyles,
  isSelectable = false,
  accessibilityLabel,
}: HtmlContentProps) {
  const linkSheet = useLinkSheet();
  return (
    <View accessibilityLabel={accessibilityLabel}>
      <RenderHTML
        source={{ html }}
        contentWidth={CONTENT_WIDTH}
        baseStyle={{ color, fontSize: scale(16), lineHeight: scale(24) }}
        tagsStyles={
          linkColor ? { ...tagsStyles, a: { ...tagsStyles?.a, color: linkColor } } : tagsStyles
        }
        classesStyles={classesStyles}
        renderers={renderers}
        customHTMLElementModels={RichTextElementModels}
        htmlParserOptions={PARSER_OPTIONS}
        ignoreDomNode={isTooDeep}
        enableExperimentalMarginCollapsing
        defaultTextProps={{ selectable: isSelectable }}
        renderersProps={{ a: linkSheet }}
      />
    </View>
  );
});
