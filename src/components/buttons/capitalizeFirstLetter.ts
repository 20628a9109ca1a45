/** Sentence case: "MEMBERS ONLY" becomes "Members only". */
export function capitalizeFirstLetter(text = ''): string {
  const lowerCased = text.toLowerCase();
  return lowerCased.charAt(0).toUpperCase() + lowerCased.slice(1);
}
