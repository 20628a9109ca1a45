import { useEffect, useState } from 'react';

import { getBaseConfig } from '@/api/fetchRequest';
import { useCommunitiesContext } from '@/data/session/CommunitiesContext';
import { isTrustedUrl } from '@/data/session/trustedHosts';

import { flagsScript, getHandoffScript, getWebSessionUrl } from './cookieHandoff';

/** A signed-in page gets this long to draw itself before it is shown. */
const SETTLING_MS = 2000;

/**
 * Opens a page with the member's session. An address can come from a link or a message of anybody,
 * so a page outside the platform and the member's communities simply opens, without a session.
 */
export function useCookieHandoff(url: string) {
  const { communities } = useCommunitiesContext();
  const [isTrusted] = useState(() => isTrustedUrl(url, communities));
  const [authorization, setAuthorization] = useState('');
  const [hasSession, setHasSession] = useState(false);
  const [isShown, setIsShown] = useState(!isTrusted);

  useEffect(() => {
    if (!isTrusted) return;
    void getBaseConfig(true).then(({ headers }) => setAuthorization(headers.Authorization ?? ''));
  }, [isTrusted]);

  useEffect(() => {
    if (!hasSession) return;
    const timer = setTimeout(() => setIsShown(true), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [hasSession]);

  const isHandingOff = isTrusted && !hasSession;
  const sessionPage = authorization
    ? { uri: getWebSessionUrl(url), headers: { Authorization: authorization } }
    : undefined;

  return {
    /** Empty for a page that gets no session. */
    authorization,
    /** Undefined until the session token has been read, and for good when there is none. */
    source: isHandingOff ? sessionPage : { uri: url },
    scriptBeforeContent: isHandingOff ? getHandoffScript(url, authorization) : flagsScript,
    isShown,
    /** The session is there: the page itself may load. */
    acceptSession: () => setHasSession(true),
  };
}
