import type { Community } from './records';
import type { BrandedAppConfig } from './useBrandedApp';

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
  const uri =
    (isBrandedApp && brandedIcon) ||
    (isDark && (community?.dark_icon_url || community?.dark_logo_url)) ||
    community?.icon_url ||
    community?.logo_url;
  return uri ? { uri } : undefined;
}

/** The picture with the community's name in it. One made for the other theme is better than none. */
export function getWideLogoSource(
  community: Pick<Community, 'logo_url' | 'dark_logo_url'> | null,
  isDark: boolean,
  branded: Pick<BrandedAppConfig, 'community_logo_light_url' | 'community_logo_dark_url'>,
): { uri: string } | undefined {
  const uri =
    pick(isDark, branded.community_logo_light_url, branded.community_logo_dark_url) ||
    pick(isDark, community?.logo_url, community?.dark_logo_url);
  return uri ? { uri } : undefined;
}

const pick = (isDark: boolean, light?: string | null, dark?: string | null) =>
  isDark ? dark || light : light || dark;
