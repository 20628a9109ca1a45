/**
 * A web address, its scheme optional, in the plain form that has one reading. Web views, HTTP
 * clients and URL parsers differ on anything else: user information, backslashes, tabs, other
 * alphabets. Such an address counts as having no host.
 */
const plainAddress = /^(?:https?:\/\/)?([\w.-]+(?::\d+)?)(?=[/?#]|$)/i;

/** Host, with its port, of a web address; "" when there is none. */
export const getWebHost = (address: string) => plainAddress.exec(address)?.[1]?.toLowerCase() ?? '';

/** Whether a host is a domain itself or stands under it, whole labels compared. */
export const isHostWithin = (host: string, domain: string) =>
  domain !== '' && (host === domain || host.endsWith(`.${domain}`));
