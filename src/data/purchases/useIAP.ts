import { useEffect, useEffectEvent, useState } from 'react';

import * as store from '@/device/purchases/purchases';
import type { StoreCustomer, StoreOfferings, StorePackage } from '@/device/purchases/types';

import { isIAPEnabled, useInitializeIAP } from './useInitializeIAP';

/** What the app store sells to the member, and the way to buy it. */
export function useIAP() {
  const initializeIAP = useInitializeIAP();
  const [offerings, setOfferings] = useState<StoreOfferings>();
  const [purchaserInfo, setPurchaserInfo] = useState<StoreCustomer>();
  const [isIAPLoading, setIsIAPLoading] = useState(isIAPEnabled);
  const [isPurchasingPackage, setIsPurchasingPackage] = useState(false);

  const load = useEffectEvent(() => {
    // The store must know the buyer first. The root stack also calls this, but its effects run
    // after those of this screen.
    initializeIAP();
    store
      .getCustomer()
      .then(setPurchaserInfo)
      .catch((error: unknown) => console.warn('Error fetching purchaser info:', error));
    store
      .getOfferings()
      .then(setOfferings)
      .catch((error: unknown) => console.warn('Error fetching offerings:', error))
      .finally(() => setIsIAPLoading(false));
  });
  useEffect(() => {
    if (isIAPEnabled) load();
  }, []);

  /** Undefined when the member cancels or the store refuses, which tells the member itself. */
  const purchasePackage = async (storePackage: StorePackage) => {
    if (!isIAPEnabled) return undefined;
    setIsPurchasingPackage(true);
    return store
      .purchasePackage(storePackage)
      .catch((error: unknown) => void console.warn('Error purchasing package:', error))
      .finally(() => setIsPurchasingPackage(false));
  };

  return {
    isIAPEnabled,
    initializeIAP,
    isIAPLoading,
    isPurchasingPackage,
    offerings,
    purchaserInfo,
    purchasePackage,
  };
}
