import { asText } from '@/utils/asText';

const NO_NAME = 'U';

/** The first letters of the first and the last word; only ASCII letters and digits make words. */
export function convertNameToInitials(name?: string | null): string {
  if (!name) return NO_NAME;
  const words = asText(name).match(/\w+/g) ?? [];
  const letters = words.map((word) => word.charAt(0).toUpperCase());
  return letters.length > 1 ? `${letters[0]}${letters.at(-1)}` : letters.join('');
}
