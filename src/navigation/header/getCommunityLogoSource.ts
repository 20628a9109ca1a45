/*
 * Picks the first address that is set and wraps it as an image source; without one the result is
 * undefined.
 */
import type { Community } from '@/api/records/session';

type CommunityImages = Pick<Community, 'icon_url' | 'logo_url' | 'dark_icon_url' | 'dark_logo_url'>;

type BrandedIcons = { community_icon_light_url?: string; community_icon_dark_url?: string };

/** The small picture of a community. The icon of a branded build stands for every community. */
export function getCommunityLogoSource(
  community: CommunityImages | null | undefined,
  isDark: boolean,
  brandedAppConfig?: BrandedIcons,
  isBrandedApp = false,
): { uri: string } | undefined {
  const brandedIcon = isDark
    ? brandedAppConfig?.community_icon_dark_url
    : brandedAppConfig?.community_icon_light_url;
  // In the dark theme a dark logo goes before a light icon: with only `icon_url` and
  // `dark_logo_url` set, the logo wins.
  const uri =
    (isBrandedApp && brandedIcon) ||
    (isDark && (community?.dark_icon_url || community?.dark_logo_url)) ||
    community?.icon_url ||
    community?.logo_url;
  return uri ? { uri } : undefined;
}
