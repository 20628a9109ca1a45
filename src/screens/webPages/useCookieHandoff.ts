import { useEffect, useState } from 'react';

import { useUserSession } from '@/data/session/UserSessionContext';
import { getSessionHeaders, getWebSessionUrl, openWebSession } from '@/data/session/webSession';

import { callSite, callSiteOnly, runOnSite } from './siteScript';

/** Tells the platform's pages where they run. */
const raiseFlags = callSite(
  'raiseFlags',
  'isComingFromMobileAppAuthenticated',
  'isInsideMobileWebview',
);

/** A signed-in page gets this long to draw itself before it is shown. */
const SETTLING_MS = 2000;

/** Time-outs for the page that opens the session: to load, and then to open it. */
const LOADING_LIMIT_MS = 30_000;
const SESSION_LIMIT_MS = 10_000;

/** Opens a page with the member's session. Only for pages that `useOwnPages` accepts. */
export function useCookieHandoff(url: string) {
  const { meData } = useUserSession();
  const [session, setSession] = useState({ authorization: '', close: async () => {} });
  const { authorization } = session;
  const [hasSession, setHasSession] = useState(false);
  const [isShown, setIsShown] = useState(false);
  const [isLoaded, setIsLoaded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    const { authorization: expected, close } = openWebSession(url);
    void expected.then((known) => setSession({ authorization: known, close }));
    return () => void close();
  }, [url]);

  useEffect(() => {
    if (!hasSession) return;
    const timer = setTimeout(() => setIsShown(true), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [hasSession]);

  const isWaiting = Boolean(authorization) && !hasSession;
  useEffect(() => {
    if (!isWaiting) return;
    const limit = isLoaded ? SESSION_LIMIT_MS : LOADING_LIMIT_MS;
    const timer = setTimeout(() => setHasFailed(true), limit);
    return () => clearTimeout(timer);
  }, [isWaiting, isLoaded]);

  const sessionUrl = getWebSessionUrl(url);
  const sessionPage = authorization
    ? { uri: sessionUrl, headers: { Authorization: authorization } }
    : undefined;
  const headers = getSessionHeaders(authorization);
  const openSession = hasSession
    ? ''
    : callSiteOnly(sessionUrl, 'openSession', sessionUrl, headers, meData?.id);

  return {
    /** Ends the session, as any other way out of the page does. */
    endSession: session.close,
    /** Undefined until the session token has been read, and for good when there is none. */
    source: hasSession ? { uri: url } : sessionPage,
    scriptBeforeContent: runOnSite(openSession, raiseFlags),
    isShown,
    /** Call this once the session is open: the page itself loads then. */
    acceptSession: () => setHasSession(true),
    noteLoaded: () => setIsLoaded(true),
    /** The page failed to load. */
    hasFailed,
    fail: () => setHasFailed(true),
  };
}
