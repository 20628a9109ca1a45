import { removeRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';

import type { AdvancedSearchRecord } from './records';

/** A search stays open below what it led to, and would go on listing what was deleted there. */
export function forgetFound(
  communityId: number,
  types: AdvancedSearchRecord['type'][],
  id: number,
) {
  removeRecord<AdvancedSearchRecord>(
    [['advanced-search', String(communityId)]],
    (found) => found.id === id && types.includes(found.type),
  );
  void apiClient.invalidateQueries(['get-advanced-search-count', communityId]);
}
