import type { Paywall } from '@/data/spaces/lockScreenRecords';
import type { StoreOfferings } from '@/device/purchases/types';

/** A paywall together with what the app store sells for it, if anything. */
export type OfferedPaywall = Paywall & { offering?: StoreOfferings[string] };

export const mapPaywallsToOfferings = (
  paywalls: Paywall[],
  offerings?: StoreOfferings,
): OfferedPaywall[] =>
  paywalls
    // Without a price nothing can be bought.
    .filter((paywall) => paywall?.web_paywall_price && paywall.currency)
    .map((paywall) => ({
      ...paywall,
      offering: paywall.mobile_paywall_price
        ? offerings?.[paywall.mobile_processor_id ?? '']
        : undefined,
    }));
