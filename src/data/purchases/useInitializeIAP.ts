import { appConfig } from '@/config/appConfig';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { configurePurchases } from '@/device/purchases/purchases';

const apiKey = appConfig.androidRevenueCatApiKey;

/** Builds without a key for the store sell on the web alone. */
export const isIAPEnabled = apiKey !== '';

let customerId: string | undefined;

/**
 * Gives `initializeIAP`, which tells the store who buys. It is idempotent: only another member is
 * reported again.
 */
export function useInitializeIAP() {
  const memberId = useCommunityMemberContext().currentCommunityMember?.id;

  return function initializeIAP() {
    if (!isIAPEnabled || !memberId || String(memberId) === customerId) return;
    customerId = String(memberId);
    configurePurchases({ apiKey, appUserID: customerId });
  };
}
