import { asText } from '@/utils/asText';

/** Sentence case: "MEMBERS ONLY" becomes "Members only". */
export function capitalizeFirstLetter(text = ''): string {
  const lowerCased = asText(text).toLowerCase();
  return lowerCased.charAt(0).toUpperCase() + lowerCased.slice(1);
}
