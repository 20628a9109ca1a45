import apiClient from '@/api/query/apiClient';
import { POSTS_KEY } from '@/data/posts/keys';

import { SPACE_KEY } from './keys';
import { refreshHome } from './refreshHome';

/** Loads a space again, with its feeds, after a page has opened it to the member. */
export async function refreshSpace(communityId: number, spaceId: number) {
  refreshHome(communityId);
  await apiClient.refetchQueries([SPACE_KEY, communityId, spaceId]);
  await apiClient.refetchQueries([POSTS_KEY, communityId, spaceId, 'false']);
}
