import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';
import { patchRecord } from '@/api/query/patchRecord';

import { SPACE_KEY, SPACES_KEY } from './keys';
import type { Space } from './records';

/** Joining and leaving are both answered with the space, which for a former member may say little. */
export const tellsMembership = ({ id, is_member }: Partial<Space>) =>
  is_member !== undefined || Boolean(id);

/** A space that was joined and then left stays left. */
export const getMembershipScope = (spaceId: number) => `space-membership-${spaceId}`;

/** The answer brings the membership's id, which marking posts read needs. */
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
