/*
 * Checks two hooks against a mocked store. The first test changes the signed-in member between
 * renders and counts the calls that configure the store. The second loads the offerings through
 * the hook, then lets a purchase fail. The tests share the mocks and the member id, and the id set
 * by the first test is still there in the second.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import * as store from '@/device/purchases/purchases';
import type { StorePackage } from '@/device/purchases/types';

import { useIAP } from './useIAP';
import { useInitializeIAP } from './useInitializeIAP';

/**
 * Read on each render, so a test changes the member by assigning a new id and rendering again.
 * Undefined stands for nobody signed in.
 */
let mockMemberId: number | undefined;
jest.mock('@/contexts/CommunityMemberContext', () => ({
  useCommunityMemberContext: () => ({
    currentCommunityMember: mockMemberId ? { id: mockMemberId } : null,
  }),
}));
jest.mock('@/app/appConfig', () => ({ appConfig: { androidRevenueCatApiKey: 'key' } }));
jest.mock('@/device/purchases/purchases', () => ({
  configurePurchases: jest.fn(),
  getOfferings: jest.fn(async () => ({ studio: {} })),
  getCustomer: jest.fn(async () => Promise.reject(new Error('offline'))),
  purchasePackage: jest.fn(),
}));

const monthly = { identifier: 'monthly' } as StorePackage;

test('the store learns who buys, once for each member', () => {
  const start = () => renderHook(() => useInitializeIAP());
  const { rerender } = start();
  expect(store.configurePurchases).not.toHaveBeenCalled();
  mockMemberId = 5;
  rerender({});
  // A second mount with member 5 adds no call, because the last configured id is kept outside the
  // hook and shared by its instances.
  start();
  mockMemberId = 6;
  rerender({});
  expect(jest.mocked(store.configurePurchases).mock.calls).toEqual([
    [{ apiKey: 'key', appUserID: '5' }],
    [{ apiKey: 'key', appUserID: '6' }],
  ]);
});

test('a cancelled purchase gives nothing, and leaves the buttons usable', async () => {
  const { result } = renderHook(() => useIAP());
  await waitFor(() => expect(result.current.isIAPLoading).toBe(false));
  expect(result.current.offerings).toHaveProperty('studio');

  // The rejection must end inside the hook: the caller gets undefined, and the purchasing flag
  // falls back to false.
  jest.mocked(store.purchasePackage).mockRejectedValue(new Error('cancelled'));
  await act(async () => expect(await result.current.purchasePackage(monthly)).toBeUndefined());
  expect(result.current.isPurchasingPackage).toBe(false);
});
