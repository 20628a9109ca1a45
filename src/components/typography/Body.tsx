/*
 * Draws body text in one of three sizes, passing the size's values and the caller's props on to
 * TextWrapper.
 */
import type { ReactNode } from 'react';

import { type TextColorAndPlace, type TextStyleValues, TextWrapper } from './TextWrapper';

export enum BodyTypes {
  Lg,
  Md,
  Sm,
}

/**
 * Without a weight getFontFamily finds no face, so these texts use the System font.
 */
const bodyStyles: Record<BodyTypes, TextStyleValues> = {
  [BodyTypes.Lg]: { fontSize: 18, letterSpacing: '0.05px' },
  [BodyTypes.Md]: { fontSize: 16, letterSpacing: '0.15px' },
  [BodyTypes.Sm]: { fontSize: 14, letterSpacing: '0.4px' },
};

type BodyProps = TextColorAndPlace & { type: BodyTypes; children?: ReactNode };

export function Body({ type, ...textProps }: BodyProps) {
  return <TextWrapper {...bodyStyles[type]} {...textProps} />;
}
