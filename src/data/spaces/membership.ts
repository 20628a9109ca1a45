import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';
import { patchRecord } from '@/api/query/patchRecord';

import { SPACE_KEY, SPACES_KEY } from './keys';
import type { Space } from './records';

/** Joining and leaving are both answered with the space. */
export const tellsMembership = ({ is_member }: Partial<Space>) => is_member !== undefined;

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
