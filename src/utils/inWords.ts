/** What a screen reader says of something that shows several texts; what is missing is left out. */
export const inWords = (...texts: unknown[]): string =>
  texts
    .filter((text) => typeof text === 'number' || (typeof text === 'string' && text.trim() !== ''))
    .join(', ')
    // Screen readers may stumble over non-breaking spaces.
    .replaceAll('\u00a0', ' ');
