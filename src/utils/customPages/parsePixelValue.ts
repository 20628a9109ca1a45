/** Reads a length of a page block: 12, "12" or "12px". */
export function parsePixelValue(value: unknown): number | undefined {
  if (typeof value === 'number') return value;
  if (typeof value !== 'string') return undefined;
  return Number.parseInt(value.endsWith('px') ? value.replace('px', '') : value, 10);
}
