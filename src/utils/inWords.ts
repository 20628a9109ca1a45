/** What a screen reader says of something that shows several texts; what is missing is left out. */
export const inWords = (...texts: unknown[]): string =>
  texts
    .filter((text) => typeof text === 'number' || (typeof text === 'string' && text.trim() !== ''))
    .join(', ')
    // What holds a line together means nothing to the ear.
    .replaceAll('\u00a0', ' ');
