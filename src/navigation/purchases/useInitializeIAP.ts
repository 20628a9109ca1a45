import { useEffect } from 'react';

import { appConfig } from '@/app/appConfig';
import { useCommunityMemberContext } from '@/contexts/CommunityMemberContext';
import { configurePurchases } from '@/device/purchases/purchases';

const apiKey = appConfig.androidRevenueCatApiKey;

/** Builds without a key for the store sell on the web alone. */
export const isIAPEnabled = apiKey !== '';

let customerId: string | undefined;

function initializeIAP(appUserID: string) {
  if (appUserID === customerId) return;
  customerId = appUserID;
  configurePurchases({ apiKey, appUserID });
}

/** Purchases belong to the member, so the store has to know who that is. */
export function useInitializeIAP() {
  const memberId = useCommunityMemberContext().currentCommunityMember?.id;
  useEffect(() => {
    if (isIAPEnabled && memberId) initializeIAP(String(memberId));
  }, [memberId]);
}
