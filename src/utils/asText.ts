/** What comes from outside may have other values where a text belongs. */
export const asText = (value: unknown) => (typeof value === 'string' ? value : '');
