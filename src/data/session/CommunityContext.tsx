import { createContext, useContext, useEffect, useEffectEvent, type ReactNode } from 'react';

import { usePersistentState } from '@/api/usePersistentState';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import type { Community } from './records';
import { CURRENT_COMMUNITY_KEY } from './sessionQueries';
import { useGetCommunitiesApi } from './useGetCommunitiesApi';

type CommunityContextValue = {
  currentCommunity: Community | null;
  setCurrentCommunity: (value: Community | null) => void;
};

export const CommunityContext = createContext({} as CommunityContextValue);

export const useCommunityContext = () => useContext(CommunityContext);

/** The chosen community as the platform knows it now, or the first one when it is gone. */
export function CommunityProvider({ children }: { children: ReactNode }) {
  const [chosen, setCurrentCommunity, isRestored] = usePersistentState<Community | null>(
    CURRENT_COMMUNITY_KEY,
    null,
  );
  const { records = [] } = useGetCommunitiesApi({ enabled: false });
  const currentCommunity = records.find(({ id }) => id === chosen?.id) ?? records[0] ?? chosen;

  // Also stores the first community when none was chosen: the platform may list another first
  // later.
  const keep = useEffectEvent(() => {
    if (!isRestored) return;
    if (chosen && chosen.id !== currentCommunity?.id) {
      showToast(t('errors.communityGone', { name: chosen.name }));
    }
    setCurrentCommunity(currentCommunity);
  });
  useEffect(() => void keep(), [isRestored, currentCommunity]);

  return (
    <CommunityContext value={{ currentCommunity, setCurrentCommunity }}>
      {children}
    </CommunityContext>
  );
}
