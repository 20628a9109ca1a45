/*
 * Passes each operation on to the phone's purchase library, which has to be configured before the
 * others are called.
 */
import NativePurchases from 'react-native-purchases';

import type { Purchases } from './types';

export const configurePurchases: Purchases['configurePurchases'] = (settings) =>
  NativePurchases.configure(settings);

/**
 * `all` is the record of offerings by identifier.
 */
export const getOfferings: Purchases['getOfferings'] = async () =>
  (await NativePurchases.getOfferings()).all;

export const getCustomer: Purchases['getCustomer'] = () => NativePurchases.getCustomerInfo();

export const purchasePackage: Purchases['purchasePackage'] = (storePackage) =>
  NativePurchases.purchasePackage(storePackage);
