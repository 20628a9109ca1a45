import type { Query } from '@tanstack/react-query';
import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';

import { queryClient } from '@/api/query/queryClient';
import { AUTH_TOKEN_STORAGE_KEY, getStorageData, setStorageToken } from '@/api/storage';
import { noteTokenOwner } from '@/api/tokenOwner';

import { useCommunityContext } from './CommunityContext';
import { useGetCurrentCommunityMemberApi, useGetMe } from './queries';
import type { Community, User } from './records';
import { useGetCommunitiesApi } from './useGetCommunitiesApi';
import { useSessionCheck, useSessionEnd } from './useSessionCheck';

export type UserSession = {
  isLoading: boolean;
  isLoadingMe: boolean;
  isLoadingCommunities: boolean;
  isLoadingCommunityMember: boolean;
  /** The platform keeps the member out of the chosen community. */
  isLockedOut: boolean;
  /** The error that delays the loading, which is retried by itself. */
  loadingFailure: Error | null;
  /** Asks at once for everything that has not come yet. */
  loadAgain: () => void;
  hasSession: boolean;
  isError: boolean;
  /** Signs in with the token; ends when the device has stored it. */
  updateToken: (token: string) => Promise<void>;
  meData: User | undefined;
  token: string;
  communities: Community[];
  /** That of the tabs. A screen may belong to another one, which `useCommunityContext` gives. */
  chosenCommunityId: number | undefined;
};

const UserSessionContext = createContext<UserSession | null>(null);

export function useUserSession(): UserSession {
  const session = useContext(UserSessionContext);
  if (!session) throw new Error('useUserSession must be used within a UserSessionProvider');
  return session;
}

/** Loads the stored token, then the user, the communities and the member of the chosen one. */
export function UserSessionProvider({ children }: { children: ReactNode }) {
  const chosenCommunityId = useCommunityContext().currentCommunity?.id;
  const [token, setToken] = useState('');
  const [isTokenRead, setIsTokenRead] = useState(false);

  useEffect(() => {
    getStorageData<string>(AUTH_TOKEN_STORAGE_KEY)
      .then((stored) => setToken((current) => current || stored || ''))
      .catch((error) => console.warn('Error loading auth token:', error))
      .finally(() => setIsTokenRead(true));
  }, []);

  useSessionCheck();
  const me = useGetMe({ enabled: isTokenRead && token !== '' });
  // Whatever else fails or is refused, perhaps by a gateway, says nothing about the session.
  const hasSession = me.meData !== undefined && !me.isUnauthenticated;
  useSessionEnd(hasSession);
  const communities = useGetCommunitiesApi({ enabled: hasSession });
  const member = useGetCurrentCommunityMemberApi({ enabled: hasSession });

  const updateToken = async (newToken: string) => {
    noteTokenOwner(false);
    const stored = setStorageToken(newToken);
    setToken(newToken);
    // The former session may have been another member's, whose data must not show.
    if (token) void queryClient.resetQueries();
    await stored;
  };

  const session: UserSession = {
    isLoading: !isTokenRead || me.isLoading || communities.isLoading || member.isLoading,
    isLoadingMe: me.isLoading,
    isLoadingCommunities: communities.isLoading,
    isLoadingCommunityMember: member.isLoading,
    // Stays true during a refetch.
    isLockedOut: hasSession && member.isFetched && !member.data,
    loadingFailure: me.loadingFailure ?? communities.loadingFailure ?? member.loadingFailure,
    loadAgain,
    hasSession,
    isError: me.isError,
    updateToken,
    meData: me.meData,
    token,
    communities: communities.records ?? [],
    chosenCommunityId,
  };
  return <UserSessionContext value={session}>{children}</UserSessionContext>;
}

const hasNoAnswer = ({ state }: Query) => state.data === undefined;
const loadAgain = () => void queryClient.resetQueries({ predicate: hasNoAnswer });
