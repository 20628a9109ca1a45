import apiClient from '@/api/query/apiClient';
import { asList } from '@/api/query/asList';

import { SPACES_KEY } from './keys';
import type { Space } from './records';

/** The space as the list has it that members usually come from; its own record may still be on its way. */
export const getListedSpace = (communityId: number, spaceId: number | string | null | undefined) =>
  asList(apiClient.getQueryData<Space[]>([SPACES_KEY, communityId])).find(
    ({ id }) => id === Number(spaceId),
  );
