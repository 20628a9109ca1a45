import type { CustomMixedRenderer } from '@native-html/render';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { useOpenUrl } from '@/data/links/useOpenUrl';

import {
  decodeLegacyEscapes,
  getPropsBasedOnMarks,
  getStyleBasedOnMarks,
  readMarks,
} from './markedText';

/** A run of text whose formatting arrives beside it. A plain "mark" element keeps its content. */
export const MarkedTextRenderer: CustomMixedRenderer = ({ TDefaultRenderer, ...props }) =>
  props.tnode.attributes.text === undefined ? (
    <TDefaultRenderer {...props} />
  ) : (
    <MarkedText {...props.tnode.attributes} />
  );

function MarkedText(attributes: { text?: string; marks?: string }) {
  const text = decodeLegacyEscapes(attributes.text ?? '');
  const marks = readMarks(attributes.marks);
  const link = marks.find(({ type }) => type === 'link')?.attrs?.href;
  const theme = useTheme();
  const { openUrl } = useOpenUrl();
  return (
    <Display
      {...getPropsBasedOnMarks(marks)}
      textAlign="left"
      color={link ? theme.background.brand : theme.labels.primary}
      style={getStyleBasedOnMarks(marks, theme)}
      accessibilityLabel={`Link ${text}`}
      onPress={link ? () => void openUrl(link) : undefined}
    >
      {text}
    </Display>
  );
}
