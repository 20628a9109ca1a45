/** Building the list of public suffixes takes a while, so the first address that needs it does. */
export const parseDomain = (address: string) =>
  (require('tldts') as typeof import('tldts')).parse(address);
