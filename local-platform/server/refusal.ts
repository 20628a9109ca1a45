/** Ends a request with a status and the message that the app shows. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

export const notFound = () => new Refusal(404, 'Not found.');
export const forbidden = () => new Refusal(403, 'You cannot perform this action.');
export const invalid = (message: string) => new Refusal(422, message);
export const unauthenticated = () => new Refusal(401, 'Your account could not be authenticated.');

/** The value, or the answer "Not found.". */
export function found<T>(value: T | null | undefined): T {
  if (value === null || value === undefined) throw notFound();
  return value;
}
