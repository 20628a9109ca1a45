/** Enough to know a text by. */
const MAX_LENGTH = 120;

/** In one paragraph, whatever its lines. */
export function getBeginning(text: string) {
  const signs = [...text.replace(/\s+/g, ' ')];
  return signs.length > MAX_LENGTH ? `${signs.slice(0, MAX_LENGTH).join('')}…` : signs.join('');
}
