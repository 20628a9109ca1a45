import { replaceEqualDeep } from '@tanstack/react-query';

import { isToldElsewhere } from '@/api/isToldElsewhere';
import { asList } from '@/api/query/asList';
import { showAlert } from '@/device/alert/alert';

import { communitiesQuery, type CommunitiesAnswer } from './sessionQueries';
import { useStartQuery } from './useStartQuery';

type Options = { enabled: boolean; onSuccess?: (answer: CommunitiesAnswer) => void };

/** The member's communities. With `enabled: false` it only reads the cached answer. */
export function useGetCommunitiesApi({ enabled, onSuccess }: Options) {
  const { data, ...query } = useStartQuery(communitiesQuery, {
    enabled,
    onSuccess,
    onError(error) {
      // Silent when there are cached ones, as this was a background refetch.
      if (!enabled || data || isToldElsewhere(error)) return;
      showAlert('Error getting communities', error.message);
    },
    // An empty answer doesn't replace the cached communities before the next start.
    structuralSharing: (held, answer) =>
      replaceEqualDeep(held, getRecords(answer as CommunitiesAnswer) ? answer : (held ?? answer)),
  });
  return { communities: data, records: getRecords(data), ...query };
}

function getRecords(answer?: CommunitiesAnswer) {
  const records = asList(answer?.records);
  return records.length > 0 ? records : undefined;
}
