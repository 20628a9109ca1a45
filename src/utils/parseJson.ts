/** Fails without quoting the text, as the parser itself would: it may hold a token or a message. */
export function parseJson<T>(text: string, name: string): T {
  try {
    return JSON.parse(text) as T;
  } catch {
    throw new Error(`${name} is not valid JSON`);
  }
}
