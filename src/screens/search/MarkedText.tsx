import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { getFontFamily } from '@/components/typography/getFontFamily';
import { renderHtml } from '@/richText/view/renderHtml';

/** The weight lies in the face. */
const BOLD = { fontFamily: getFontFamily('700'), fontWeight: 'normal' } as const;

type MarkedTextProps = {
  html: string;
  fontSize?: number;
  color?: string;
  numberOfLines?: number;
};

/** A found text with its matches in bold. */
export function MarkedText({ html, fontSize, color, numberOfLines }: MarkedTextProps) {
  const theme = useTheme();
  return (
    <Display type="subhead" textAlign="left" numberOfLines={numberOfLines}>
      {renderHtml({
        html,
        fontSize,
        theme,
        style: color ? { color } : undefined,
        tagsStyles: { strong: [BOLD, { color: theme.labels.primary }] },
      })}
    </Display>
  );
}
