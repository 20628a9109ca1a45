const WEB_ADDRESS =
  /^(https?:\/\/)?(www\.)?[-a-zA-Z0-9@:%._+~#=]{1,256}\.[a-zA-Z0-9()]{1,63}\b[-a-zA-Z0-9()@:%_+.~#?&/=]*$/;

/** Tells a web address from the id of a page. */
export function isValidUrl(value: unknown, needsProtocol = true): value is string {
  if (typeof value !== 'string' || !WEB_ADDRESS.test(value)) return false;
  return !needsProtocol || /^https?:\/\//.test(value);
}
