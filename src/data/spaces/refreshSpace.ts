import apiClient from '@/api/query/apiClient';

import { refreshHome } from './refreshHome';

/** Loads a space again, with its feeds, after a page has opened it to the member. */
export async function refreshSpace(communityId: number, spaceId: number) {
  refreshHome(communityId);
  await apiClient.refetchQueries(['get-space', communityId, spaceId]);
  await apiClient.refetchQueries(['get-posts', communityId, spaceId, 'false']);
}
