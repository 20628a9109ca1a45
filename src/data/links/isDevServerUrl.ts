import { parseUrl } from './parseUrl';

const DEVELOPMENT_SCHEME = /^exp(s|\+[\w.-]+)?:$/;
const TUNNEL_DOMAIN = 'exp.direct';

/** Addresses with which the development tools start the app. */
export function isDevServerUrl(url: string) {
  const { protocol = '', hostname = '' } = parseUrl(url) ?? {};
  return (
    DEVELOPMENT_SCHEME.test(protocol) ||
    hostname === 'localhost' ||
    hostname.includes(TUNNEL_DOMAIN) ||
    hostname.includes('192.168.')
  );
}
