import { hasId, hasRecords } from '@/api/isAnswer';
import type { PagedResponse } from '@/api/query/paging';
import { UnauthenticatedError } from '@/api/RefusedError';
import { AUTH_TOKEN_STORAGE_KEY, getStorageData } from '@/api/storage';
import { getCommunitiesUrl, getCurrentCommunityMemberUrl, getMeUrl } from '@/api/urls/session';

import { claimDevice } from './claimDevice';
import { CURRENT_MEMBER_KEY, ME_KEY } from './keys';
import type { Community, CommunityMember, User } from './records';
import { prefetchStartQuery, type StartQuery } from './useStartQuery';

export const CURRENT_COMMUNITY_KEY = 'current-community';

export type CommunitiesAnswer = Partial<PagedResponse<Community>>;

export const meQuery: StartQuery<User> = {
  key: ME_KEY,
  url: getMeUrl,
  isAnswer: hasId,
  beforeUse: ({ id }) => claimDevice(id),
  // Any other refusal, perhaps a gateway's, says nothing about the session.
  isFinal: (failure) => failure instanceof UnauthenticatedError,
};

export const communitiesQuery: StartQuery<CommunitiesAnswer> = {
  key: 'get-communities',
  url: getCommunitiesUrl,
  isAnswer: hasRecords,
};

export const getMemberQuery = (communityId: number | undefined): StartQuery<CommunityMember> => ({
  key: [CURRENT_MEMBER_KEY, communityId],
  url: getCurrentCommunityMemberUrl({ communityId }),
  isAnswer: hasId,
});

/**
 * Prefetches a returning member's session while the app is still starting. The providers then find
 * the answers in the query cache, or share the running requests.
 */
export async function prefetchSession() {
  const [token, community] = await Promise.all([
    getStorageData(AUTH_TOKEN_STORAGE_KEY),
    getStorageData<Community>(CURRENT_COMMUNITY_KEY),
  ]);
  if (!token) return;
  await Promise.all([
    prefetchStartQuery(meQuery),
    prefetchStartQuery(communitiesQuery),
    community && prefetchStartQuery(getMemberQuery(community.id)),
  ]);
}
