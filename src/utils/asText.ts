/** Guards against answers and messages that hold another type where a text belongs. */
export const asText = (value: unknown) => (typeof value === 'string' ? value : '');
