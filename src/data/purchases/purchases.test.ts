import { act, renderHook, waitFor } from '@testing-library/react-native';

import * as store from '@/device/purchases/purchases';
import type { StorePackage } from '@/device/purchases/types';

import { useIAP } from './useIAP';

let mockMemberId: number | undefined;
jest.mock('@/data/session/CommunityMemberContext', () => ({
  useCommunityMemberContext: () => ({
    currentCommunityMember: mockMemberId ? { id: mockMemberId } : null,
  }),
}));
jest.mock('@/config/appConfig', () => ({ appConfig: { androidRevenueCatApiKey: 'key' } }));
jest.mock('@/device/purchases/purchases', () => ({
  configurePurchases: jest.fn(),
  getOfferings: jest.fn(async () => ({ studio: {} })),
  getCustomer: jest.fn(async () => Promise.reject(new Error('offline'))),
  purchasePackage: jest.fn(),
}));

const monthly = { identifier: 'monthly' } as StorePackage;

/** The calls that reached the store, in their order. */
const storeCalls: string[] = [];

test('the store learns who buys, once for each member and before it is asked for anything', async () => {
  jest.mocked(store.configurePurchases).mockImplementation(({ apiKey, appUserID }) => {
    storeCalls.push(`${apiKey} ${appUserID}`);
  });
  const { result, rerender } = renderHook(() => useIAP());
  expect(storeCalls).toEqual([]);

  mockMemberId = 5;
  rerender({});
  result.current.initializeIAP();
  result.current.initializeIAP();
  mockMemberId = 6;
  jest.mocked(store.getOfferings).mockImplementationOnce(async () => {
    storeCalls.push('offerings');
    return {};
  });
  const { result: next } = renderHook(() => useIAP());
  await waitFor(() => expect(next.current.isIAPLoading).toBe(false));
  expect(storeCalls).toEqual(['key 5', 'key 6', 'offerings']);
});

test('a cancelled purchase gives nothing, and leaves the buttons usable', async () => {
  const { result } = renderHook(() => useIAP());
  await waitFor(() => expect(result.current.isIAPLoading).toBe(false));
  expect(result.current.offerings).toHaveProperty('studio');

  jest.mocked(store.purchasePackage).mockRejectedValue(new Error('cancelled'));
  await act(async () => expect(await result.current.purchasePackage(monthly)).toBeUndefined());
  expect(result.current.isPurchasingPackage).toBe(false);
});
