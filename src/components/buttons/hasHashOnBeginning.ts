/**
 * Leading whitespace is skipped, so ` #tag` counts; empty text does not.
 */
export function hasHashOnBeginning(text: string): boolean {
  return text.trimStart().startsWith('#');
}
