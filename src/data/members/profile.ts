import { hasNoAnswer } from '@/api/query/noAnswer';
import { RefusedError } from '@/api/RefusedError';
import { getMemberPublicProfileUrl } from '@/api/urls/members';
import { useCommunityRecord } from '@/data/session/useCommunityQuery';
import { toRecordId } from '@/utils/toRecordId';

import { PROFILE_KEY } from './keys';
import type { MemberPublicProfile } from './records';

type MemberQuery = { memberId?: number | string; enabled?: boolean };

export function useMemberPublicProfile({ memberId = '', enabled = true }: MemberQuery) {
  const { data, isLoading, error, refetch } = useCommunityRecord<MemberPublicProfile>(
    [PROFILE_KEY, toRecordId(memberId)],
    (communityId) => getMemberPublicProfileUrl({ communityId, memberId }),
    { enabled: enabled && Boolean(memberId) },
  );
  return {
    data,
    isLoading,
    /** Nothing is known of the member. */
    hasFailed: hasNoAnswer({ data, isError: error !== null }),
    /** Why the platform won't tell, such as that there is no such member. */
    refusal: error instanceof RefusedError ? error.message : undefined,
    refetch,
  };
}
