type Reviver = (field: string, value: unknown) => unknown;

/** Fails without quoting the text, as the parser itself would: it may hold a token or a message. */
export function parseJson<T>(text: string, name: string, reviver?: Reviver): T {
  try {
    return JSON.parse(text, reviver) as T;
  } catch {
    throw new Error(`${name} is not valid JSON`);
  }
}
