import type { Purchases, StoreCustomer, StoreOfferings } from './types';

declare global {
  interface Window {
    /** Stands in for the app store, which a browser lacks. Without it there is nothing to buy. */
    kovaloStore?: { offerings: StoreOfferings; customer?: StoreCustomer };
  }
}

const nobody: StoreCustomer = { activeSubscriptions: [], managementURL: null };

export const configurePurchases: Purchases['configurePurchases'] = () => {};

export const getOfferings: Purchases['getOfferings'] = async () =>
  window.kovaloStore?.offerings ?? {};

export const getCustomer: Purchases['getCustomer'] = async () =>
  window.kovaloStore?.customer ?? nobody;

export const purchasePackage: Purchases['purchasePackage'] = async ({ identifier }) => ({
  transaction: { transactionIdentifier: `browser-${identifier}-${Date.now()}` },
});
