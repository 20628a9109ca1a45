/**
 * Returns what follows the last slash, or an empty string without a URL.
 */
export function getUserIdFromPublicProfileUrl(url?: string | null): string {
  return url?.split('/').at(-1) ?? '';
}
