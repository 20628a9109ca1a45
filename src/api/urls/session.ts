/*
 * Builds the addresses for sign-in, the member's communities, devices and app settings. Three of
 * them need no input and are plain strings, made once when the module loads; the rest are
 * functions and must be called.
 */
import { route, withQuery, type Id, type InCommunity } from './build';

export const getSendOtpCodeUrlWithEmail = () => route`/v1/send_otp_code`;

export const getApiKeyUrl = withQuery(route`/v1/get_api_key`, {
  app_supports_profile_confirmation: true,
});

export const getMeUrl = route`/v1/me`;

export const getCommunitiesUrl = withQuery(route`/v3/communities`, { include_inactive: true });

export const getCurrentCommunityMemberUrl = ({ communityId }: InCommunity) =>
  route`/v3/communities/${communityId}/community_member`;

export const getRegisterDeviceUrl = () => route`/v1/mobile_devices`;

export const getLogoutDeviceUrl = (id: Id) => route`/v1/mobile_devices/${id}/logout`;

/**
 * The link travels as one encoded parameter, so its own query and fragment stay inside `url`.
 */
export const getDeepLinkUrlResolutionsUrl = ({ url }: { url: string }) =>
  withQuery(route`/v3/deep_link_url_resolutions`, { url });

export const getBrandedMobileAppConfigUrl = () => route`/v3/branded_mobile_app`;

export const getOnboardingUrl = () => route`/v3/onboarding_settings`;
