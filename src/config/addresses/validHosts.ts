import { parseDomain } from './parseDomain';

/** Whether a host name ends in a top-level domain that exists. */
export function hasValidTLD(host: string) {
  const topLevelDomain = /\.([a-z]{2,})$/i.exec(host)?.[1];
  return topLevelDomain !== undefined && parseDomain(`name.${topLevelDomain}`).isIcann === true;
}

const ipv4 = /^(?:(?:25[0-5]|2[0-4]\d|[01]?\d?\d)(?:\.(?!$)|$)){4}$/;
const ipv6 = /[\da-f:]:+[\da-f]/i;

/** Whether the host of an address is an IP address. */
export function hasValidIpUrl(url: string) {
  try {
    const { hostname } = new URL(url);
    return ipv4.test(hostname) || ipv6.test(hostname);
  } catch {
    return false;
  }
}
