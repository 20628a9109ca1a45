import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { captureException } from '@/config/crashReporting/crashReporting';

import type { AnalyticsEvent } from './events';
import { useAnalyticsApi } from './useAnalyticsApi';

jest.mock('@/config/crashReporting/crashReporting', () => ({
  captureException: jest.fn(),
  withScope: jest.fn((report: (scope: object) => void) =>
    report({ setContext: mockSetContext, setFingerprint: jest.fn() }),
  ),
}));
const mockSetContext = jest.fn();
jest.mock('expo-crypto', () => ({ randomUUID: () => globalThis.crypto.randomUUID() }));
jest.mock('@/api/storage', () => ({ getStorageData: async () => 'secret' }));
jest.mock('@/data/session/CommunityContext', () => ({
  useCommunityContext: () => ({ currentCommunity: { id: 5 } }),
}));
jest.mock('@/data/session/CommunityMemberContext', () => ({
  useCommunityMemberContext: () => ({ currentCommunityMember: { id: 42, user_id: 7 } }),
}));
jest.mock('@/data/session/DeviceInfoContext', () => ({
  useDeviceInfoContext: () => ({ deviceInfo: { deviceToken: 'push-token' } }),
}));

const send = jest.spyOn(globalThis, 'fetch');
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);
const sentEvents = () =>
  send.mock.calls.map(([, options]) => JSON.parse(String(options?.body)) as AnalyticsEvent);

beforeEach(() => {
  queryClient.setDefaultOptions({ mutations: { gcTime: 0 } });
  jest.clearAllMocks();
  send.mockResolvedValue({ ok: false, status: 500 } as Response);
});
afterEach(() => queryClient.clear());

test('an event tells who, where and what, with three headers; an error answer is no failure', async () => {
  const { result } = renderHook(useAnalyticsApi, { wrapper });
  const currentRoute = { name: 'PostDetailsScreen', key: 'route-1', params: { postId: 3 } };
  await act(async () => {
    result.current.trackPageExit({ currentRoute, duration: 2500 });
    result.current.trackPostView({ postId: 3, spaceId: 4 });
    result.current.trackPostView({ postId: 3, spaceId: 4 });
  });
  await waitFor(() => expect(send).toHaveBeenCalledTimes(3));
  expect(send.mock.lastCall?.[1]?.headers).toEqual({
    'Content-Type': 'application/json',
    'x-api-key': expect.any(String),
    Authorization: 'Bearer secret',
  });
  const [exit, view, secondView] = sentEvents();
  expect(exit).toMatchObject({
    event_name: 'PageExit',
    tenant_id: '5',
    app_name: 'kovalo.production',
    properties: {
      app_type: 'android',
      community_id: 5,
      community_member_id: '42',
      user_id: '7',
      device_id: 'push-token',
      url: '/post/3',
      page_view_id: 'route-1',
      time_spent_seconds: 2.5,
    },
  });
  expect(view?.properties.post_view_id).not.toBe(secondView?.properties.post_view_id);
  expect(view?.properties.ahoy_visitor).toBe(secondView?.properties.ahoy_visitor);
  expect(captureException).not.toHaveBeenCalled();
});

test('a push without a community names none; its failure reaches the caller, its secrets nobody', async () => {
  const { result } = renderHook(useAnalyticsApi, { wrapper });
  const push = { actionWebUrl: 'https://makers.example/?invitation_token=t', notifiableId: 8 };
  await act(() => result.current.trackPushNotificationOpened(push));
  expect(sentEvents()[0]).toMatchObject({
    tenant_id: '5',
    properties: { community_id: null, action_web_url: 'https://makers.example/' },
  });

  send.mockRejectedValue(new TypeError('Network request failed'));
  await act(() =>
    expect(result.current.trackPushNotificationOpened(push)).rejects.toThrow('Network'),
  );
  expect(captureException).toHaveBeenCalledTimes(1);
  const reported = JSON.stringify(mockSetContext.mock.calls);
  expect(reported).toContain('"notifiable_id":8');
  expect(reported).not.toMatch(/push-token|invitation_token|secret/);
});
