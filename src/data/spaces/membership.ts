import { fetchRequest } from '@/api/fetchRequest';
import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';
import { patchRecord } from '@/api/query/patchRecord';

import { SPACE_KEY, SPACES_KEY } from './keys';
import type { Space } from './records';

/** A space that was joined and then left stays left. */
export const getMembershipScope = (spaceId: number) => `space-membership-${spaceId}`;

/** Joins or leaves. The answer may be the space as it is now, or say nothing. */
export async function changeMembership(url: string, isMember: boolean): Promise<Partial<Space>> {
  const answer = await fetchRequest<Partial<Space>>(url, { method: 'POST' }, true);
  return { is_member: isMember, ...answer };
}

export const showMembership = (communityId: number, spaceId: number, answer: Partial<Space>) =>
  keepThroughOlderAnswers([
    patchRecord<Space>(
      [
        [SPACE_KEY, communityId],
        [SPACES_KEY, communityId],
      ],
      spaceId,
      () => ({ ...answer, id: spaceId }),
    ),
  ]);
