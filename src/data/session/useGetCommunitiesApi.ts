import { keepHeldData } from '@/api/query/keepHeldData';
import type { PagedResponse } from '@/api/query/paging';
import { getCommunitiesUrl } from '@/api/urls/session';
import { showAlert } from '@/device/alert/alert';

import type { Community } from './records';
import { useStartQuery } from './useStartQuery';

type CommunitiesAnswer = Partial<PagedResponse<Community>>;

type Options = { enabled: boolean; onSuccess?: (answer: CommunitiesAnswer) => void };

/** The member's communities. Who doesn't enable it only reads the answer that is there. */
export function useGetCommunitiesApi({ enabled, onSuccess }: Options) {
  const { data, ...query } = useStartQuery<CommunitiesAnswer>(
    'get-communities',
    getCommunitiesUrl,
    {
      enabled,
      onSuccess,
      onError: enabled
        ? (error) => showAlert('Error getting communities', error.message)
        : undefined,
      isAnswer: Boolean,
      // A member of no community any more keeps those that are shown until the next start.
      structuralSharing: (held, answer) =>
        keepHeldData(held, getRecords(answer as CommunitiesAnswer) ? answer : (held ?? answer)),
    },
  );
  return { communities: data, records: getRecords(data), ...query };
}

const getRecords = (answer?: CommunitiesAnswer) =>
  Array.isArray(answer?.records) && answer.records.length > 0 ? answer.records : undefined;
