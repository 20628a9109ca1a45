import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { appConfig } from '@/config/appConfig';
import * as brandedApp from '@/config/brandedApp';
import { useVaroHomeTabs } from '@/data/home/queries';
import { useWelcomeSpaces } from '@/data/home/useWelcomeSpaces';

import { useCommunityContext } from './CommunityContext';
import { useBrandedApp } from './useBrandedApp';

jest.mock('@/api/fetchRequest', () => ({ fetchRequest: jest.fn() }));
jest.mock('@/config/brandedApp', () => ({ __esModule: true, isBrandedApp: true }));
jest.mock('./CommunityContext', () => ({ useCommunityContext: jest.fn() }));
jest.mock('./CommunityMemberContext', () => ({
  useCommunityMemberContext: () => ({ currentCommunityMember: { id: 42 } }),
}));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);
const request = jest.mocked(fetchRequest);
const enter = (id: number | undefined) =>
  jest.mocked(useCommunityContext).mockReturnValue({ currentCommunity: id && { id } } as never);

beforeEach(() => {
  jest.clearAllMocks();
  jest.replaceProperty(brandedApp, 'isBrandedApp', true);
  enter(5);
});
afterEach(() => queryClient.clear());

test('the server overlays the configuration of a branded build', async () => {
  request.mockResolvedValue({
    config: {
      terms_of_service_url: '',
      custom_signup_url: null,
      community_logo_dark: { signed_id: 'dark' },
      community_logo_light: { signed_id: 'lost' },
    },
    attachments: [{ sgid: 'dark', url: '/dark.png' }],
  });
  const { result } = renderHook(useBrandedApp, { wrapper });
  expect(result.current.brandedAppConfig).toBe(appConfig);
  await waitFor(() => expect(result.current.hasBrandedLogo).toBe(true));
  expect(result.current.brandedAppConfig).toEqual({
    ...appConfig,
    canRegister: undefined,
    termsOfServiceUrl: '',
    customSignupUrl: appConfig.customSignupUrl,
    community_logo_dark_url: '/dark.png',
    community_logo_light_url: '',
    community_icon_dark_url: '',
    community_icon_light_url: '',
  });
});

test('the platform’s own app asks for nothing that only branded builds have', () => {
  jest.replaceProperty(brandedApp, 'isBrandedApp', false);
  const { result } = renderHook(
    () => ({ app: useBrandedApp(), tabs: useVaroHomeTabs(), welcome: useWelcomeSpaces() }),
    { wrapper },
  );
  expect(request).not.toHaveBeenCalled();
  expect(result.current.app.brandedAppConfig).toBe(appConfig);
});

test('the spaces of the welcome flow are found once a community is known', async () => {
  request.mockImplementation(async (url) => {
    if (url.includes('/spaces/8')) return { id: 8, space_type: 'event' };
    return {
      welcome_data: { spaces: { new_member_space_id: '8' }, screens: { new_member_screen_id: 3 } },
    };
  });
  enter(undefined);
  const { result, rerender } = renderHook(() => useWelcomeSpaces(), { wrapper });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.welcomeData).toBeNull();
  enter(5);
  rerender({});
  await waitFor(() => expect(result.current.welcomeData).not.toBeNull());
  expect(result.current.welcomeData).toEqual({
    new_member_space: { screen: 'EventSpaceScreen', params: { spaceId: 8 } },
    regular_member_space: null,
    new_member_screen_id: 3,
    regular_member_screen_id: undefined,
  });
});
