import { useEffect, useState } from 'react';

const LOAD_LIMIT_MS = 5000;

/** The address to play: the second one after an error, or when the first takes too long to load. */
export function useFallbackAddress(uri: string, fallbackUri = uri) {
  const [hasLoaded, setHasLoaded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (hasLoaded || hasFailed) return undefined;
    const timer = setTimeout(() => setHasFailed(true), LOAD_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [hasLoaded, hasFailed]);

  const address = hasFailed ? fallbackUri : uri;
  return {
    address,
    reportLoaded: () => setHasLoaded(true),
    /** Gives whether another address is tried now. */
    reportError() {
      setHasFailed(true);
      return address !== fallbackUri;
    },
  };
}
