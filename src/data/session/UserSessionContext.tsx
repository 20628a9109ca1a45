import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  type ReactNode,
} from 'react';

import apiClient from '@/api/query/apiClient';
import { AUTH_TOKEN_STORAGE_KEY, getStorageData, setStorageToken } from '@/api/storage';

import { useCommunitiesContext } from './CommunitiesContext';
import { useCommunityContext } from './CommunityContext';
import { useCommunityMemberContext } from './CommunityMemberContext';
import {
  GET_ME_KEY,
  useGetMe,
  useGetCommunitiesApi,
  type CommunitiesAnswer,
  useGetCurrentCommunityMemberApi,
} from './queries';
import type { Community, CommunityMember, User } from './records';

export type UserSession = {
  isLoading: boolean;
  isLoadingMe: boolean;
  isLoadingCommunities: boolean;
  isLoadingCommunityMember: boolean;
  hasSession: boolean;
  isAdmin: boolean;
  isError: boolean;
  /** Signs in with the token; ends when the device has stored it. */
  updateToken: (token: string) => Promise<void>;
  meData: User | undefined;
  currentCommunity: Community | null;
  setCurrentCommunity: (community: Community | null) => void;
  token: string;
  communities: Community[];
  currentCommunityMember: CommunityMember | null;
};

const UserSessionContext = createContext<UserSession | null>(null);

export function useUserSession(): UserSession {
  const session = useContext(UserSessionContext);
  if (!session) throw new Error('useUserSession must be used within a UserSessionProvider');
  return session;
}

/** Loads the stored token, then the user, the communities and the member of the current one. */
export function UserSessionProvider({ children }: { children: ReactNode }) {
  const { currentCommunity, setCurrentCommunity } = useCommunityContext();
  const { setCommunities } = useCommunitiesContext();
  const { currentCommunityMember, setCurrentCommunityMember, isAdmin } =
    useCommunityMemberContext();
  const [token, setToken] = useState('');
  const [isTokenRead, setIsTokenRead] = useState(false);

  useEffect(() => {
    getStorageData<string>(AUTH_TOKEN_STORAGE_KEY)
      .then((stored) => setToken((current) => current || stored || ''))
      .catch((error) => console.warn('Error loading auth token:', error))
      .finally(() => setIsTokenRead(true));
  }, []);

  const me = useGetMe({ enabled: isTokenRead && token !== '' });

  const keepCommunities = ({ records }: CommunitiesAnswer) => {
    const [first] = records ?? [];
    if (!records || !first) return;
    setCurrentCommunity(records.find(({ id }) => id === currentCommunity?.id) ?? first);
    setCommunities(records);
  };
  const communities = useGetCommunitiesApi({
    enabled: isTokenRead && me.meData !== undefined,
    onSuccess: keepCommunities,
  });

  const member = useGetCurrentCommunityMemberApi({
    enabled: isTokenRead && Boolean(me.meData?.id),
    // While the platform is down the answer is an empty record: no member to take over.
    onSuccess: (answer) => answer.id && setCurrentCommunityMember(answer),
    onError: () => setCurrentCommunityMember(null),
  });

  // Back in a community whose member is cached, nothing loads, so nothing would hand it over.
  const takeCachedMember = useEffectEvent(() => {
    if (member.data?.id) setCurrentCommunityMember(member.data);
  });
  useEffect(() => takeCachedMember(), [currentCommunity?.id]);

  const updateToken = async (newToken: string) => {
    setToken(newToken);
    const stored = setStorageToken(newToken);
    // After a failed request with an earlier token nothing else would ask for the user again.
    void apiClient.refetchQueries(GET_ME_KEY);
    await stored;
  };

  const session: UserSession = {
    isLoading: !isTokenRead || me.isLoading || communities.isLoading || member.isLoading,
    isLoadingMe: me.isLoading,
    isLoadingCommunities: communities.isLoading,
    isLoadingCommunityMember: member.isLoading,
    hasSession: Boolean(me.meData?.id),
    isAdmin,
    isError: me.isError,
    updateToken,
    meData: me.meData,
    currentCommunity,
    setCurrentCommunity,
    token,
    communities: communities.communities?.records ?? [],
    currentCommunityMember,
  };
  return <UserSessionContext value={session}>{children}</UserSessionContext>;
}
