import { removeRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';
import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';

import { ADVANCED_SEARCH_KEY, SEARCH_COUNT_KEY } from './keys';
import type { AdvancedSearchRecord } from './records';

/** Removes a deleted record from the cached search, which may be open below its screen. */
export function forgetFound(
  communityId: number,
  types: AdvancedSearchRecord['type'][],
  id: number,
) {
  keepThroughOlderAnswers([
    removeRecord<AdvancedSearchRecord>(
      [[ADVANCED_SEARCH_KEY, communityId]],
      (found) => found.id === id && types.includes(found.type),
    ),
  ]);
  void apiClient.invalidateQueries([SEARCH_COUNT_KEY, communityId]);
}
