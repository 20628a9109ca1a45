const WEB_ADDRESS =
  /^(https?:\/\/)?(www\.)?[-a-zA-Z0-9@:%._+~#=]{1,256}\.[a-zA-Z0-9()]{1,63}\b[-a-zA-Z0-9()@:%_+.~#?&/=]*$/;

/** Tells a web address from the id of a page. */
export function isValidUrl(value: unknown, needsProtocol = true): value is string {
  if (typeof value !== 'string' || !WEB_ADDRESS.test(value)) return false;
  return !needsProtocol || /^https?:\/\//.test(value);
}

/** Reads a length of a page block: 12, "12" or "12px". */
export function parsePixelValue(value: unknown): number | undefined {
  if (typeof value === 'number') return value;
  if (typeof value !== 'string') return undefined;
  return Number.parseInt(value.endsWith('px') ? value.replace('px', '') : value, 10);
}
