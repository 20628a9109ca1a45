import type { GetTextLabel } from './types';

/** Browsers read the text, whatever its label is. */
export const getTextLabel: GetTextLabel = (label) => label;
