/*
 * Draws a headline of size 17 on a line of 20, bold unless semibold is asked for, through
 * TextWrapper.
 */
import type { TextProps } from 'react-native';

import { type TextColorAndPlace, type TextStyleValues, TextWrapper } from './TextWrapper';

export type HeadlineType = 'bold' | 'semibold';

const headlineStyles: Record<HeadlineType, TextStyleValues> = {
  bold: { fontSize: 17, lineHeight: 20, fontWeight: '700' },
  semibold: { fontSize: 17, lineHeight: 20, fontWeight: '600' },
};

type HeadlineProps = TextColorAndPlace &
  Pick<TextProps, 'children' | 'numberOfLines' | 'selectable' | 'accessibilityLabel' | 'testID'> & {
    type?: HeadlineType;
  };

export function Headline({ type = 'bold', ...textProps }: HeadlineProps) {
  // The caller's props are spread last, so selectable={false} turns off the default set in front
  // of them.
  return <TextWrapper selectable {...headlineStyles[type]} {...textProps} />;
}
