import type { GetTextLabel } from './types';

/** A phone reads the label in place of the text, so the text is a part of it. */
export const getTextLabel: GetTextLabel = (label, content) => {
  if (!label) return label;
  const text = [content]
    .flat()
    .filter((part) => typeof part === 'string' || typeof part === 'number')
    .join('');
  return label.includes(text) ? label : `${label}, ${text}`;
};
