import type { CustomerInfo, PurchasesOffering, PurchasesPackage } from 'react-native-purchases';

export type StorePackage = PurchasesPackage;
export type StoreOfferings = Record<string, PurchasesOffering>;
export type StoreCustomer = Pick<CustomerInfo, 'activeSubscriptions' | 'managementURL'>;
type StorePurchase = { transaction: { transactionIdentifier: string } };

/** The app store's products, bought under an app user id. Every operation but the first can fail. */
export type Purchases = {
  configurePurchases: (settings: { apiKey: string; appUserID: string }) => void;
  getOfferings: () => Promise<StoreOfferings>;
  getCustomer: () => Promise<StoreCustomer>;
  purchasePackage: (storePackage: StorePackage) => Promise<StorePurchase>;
};
