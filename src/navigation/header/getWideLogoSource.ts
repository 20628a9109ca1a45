import type { Community } from '@/api/records/session';
import type { BrandedAppConfig } from '@/contexts/useBrandedApp';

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
