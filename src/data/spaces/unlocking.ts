import type { Query } from '@tanstack/react-query';
import { useState } from 'react';

import { getCheckoutConfirmationUrl } from '@/api/urls/spaces';
import { useCommunityQuery } from '@/data/session/useCommunityQuery';

/** Whether the platform has let the member in for what they bought. */
type CheckoutConfirmation = { access_unlocked?: boolean };

type Confirmation = {
  transactionId: string;
  onSuccess?: (confirmation: CheckoutConfirmation) => void;
};

/** Polling with a backoff: the store may take a while to report a purchase to the platform. */
const PAUSES_MS = [1000, 3000, 6000, 15_000, 30_000];

function getNextPause({ state }: Query<CheckoutConfirmation>) {
  if (state.data?.access_unlocked) return false;
  return PAUSES_MS[state.dataUpdateCount + state.errorUpdateCount - 1] ?? false;
}

export function useGetCheckoutConfirmation({ transactionId, onSuccess }: Confirmation) {
  const { data, isLoading, refetch, isRefetching, isError, error } =
    useCommunityQuery<CheckoutConfirmation>(
      ['get-checkout-confirmation', transactionId],
      (communityId) => getCheckoutConfirmationUrl({ communityId, transactionId }),
      {
        enabled: transactionId !== '',
        onSuccess,
        retry: false,
        refetchInterval: getNextPause,
        // Asked again by whoever opens a space, unless the purchase is confirmed.
        staleTime: ({ state }) => (state.data?.access_unlocked ? Infinity : 0),
      },
    );
  return { checkoutConfirmation: data, isLoading, refetch, isRefetching, isError, error };
}

type Unlocking = {
  /** The platform lets the member in: what the lock hid can be fetched. */
  onUnlockSuccess?: () => void;
};

/** Has the platform confirm what a member has just bought in the app store. */
export function useUnlockSpace({ onUnlockSuccess }: Unlocking = {}) {
  const [transactionId, unlockSpaceContent] = useState('');
  useGetCheckoutConfirmation({
    transactionId,
    onSuccess: (confirmation) => {
      if (confirmation.access_unlocked) onUnlockSuccess?.();
    },
  });
  return { unlockSpaceContent, transactionId };
}
