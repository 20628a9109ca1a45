const SECRET_NAME =
  /token|authorization|cookie|secret|password|api[-_]?key|e-?mail|^device_id$|^headers$|^body$/i;
const EMAIL = /[\w.+%-]{1,64}@(?:[\w-]{1,63}\.)+[a-z]{2,}/gi;
const CREDENTIALS = /\b(Token|Bearer|Basic)\s+[\w.~+/=-]+/g;
const SECRET_QUERY = /([?&;]([\w.[\]-]+)=)[^&#\s"'<>]*/g;
const JSON_FIELD = /("([\w-]+)"\s*:\s*)"(?:[^"\\]|\\.)*"/g;
const MAX_DEPTH = 12;

/**
 * Copies a report without what must not leave the device: request headers, tokens, keys, e-mail
 * addresses. Errors of HTTP clients carry whole requests, and page addresses carry tokens.
 */
export function scrubReport<T>(report: T): T {
  return scrub(report, 0) as T;
}

function scrub(value: unknown, depth: number): unknown {
  if (typeof value === 'string') return scrubText(value);
  if (typeof value !== 'object' || value === null) return value;
  if (depth > MAX_DEPTH) return '[too deep]';
  if (Array.isArray(value)) return value.map((entry) => scrub(entry, depth + 1));
  // Errors, events and views become texts: the whole app may hang on one of them.
  if (!isRecord(value)) return scrubText(String(value));
  return Object.fromEntries(
    Object.entries(value).map(([name, entry]) => [
      name,
      SECRET_NAME.test(name) ? '[removed]' : scrub(entry, depth + 1),
    ]),
  );
}

function isRecord(value: object) {
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === null || prototype === Object.prototype;
}

const withoutSecret = (whole: string, start: string, name: string) =>
  SECRET_NAME.test(name) ? `${start}[removed]` : whole;

export const scrubText = (text: string) =>
  text
    .replace(JSON_FIELD, withoutSecret)
    .replace(SECRET_QUERY, withoutSecret)
    .replace(CREDENTIALS, '$1 [removed]')
    .replace(EMAIL, '[e-mail]');
