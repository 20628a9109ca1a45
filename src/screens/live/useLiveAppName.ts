import { isBrandedApp } from '@/config/brandedApp';
import { useCommunityContext } from '@/data/session/CommunityContext';

/** Who goes live: a branded build bears the name of its community. */
export function useLiveAppName() {
  const { currentCommunity } = useCommunityContext();
  return isBrandedApp ? (currentCommunity?.name ?? '') : 'Kovalo';
}
