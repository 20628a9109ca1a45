import { appConfig } from '@/config/appConfig';
import { isBrandedApp } from '@/config/brandedApp';

import type { BrandedMobileApp } from './brandedRecords';
import { getInlineAttachmentData } from './getInlineAttachmentData';
import { useGetBrandedMobileAppConfig } from './queries';

/** What only the server's settings of a branded build hold. */
type BrandedValues = {
  metaTrackingEnabled?: boolean;
  community_logo_light_url?: string;
  community_logo_dark_url?: string;
  community_icon_light_url?: string;
  community_icon_dark_url?: string;
};

export type BrandedAppConfig = Omit<typeof appConfig, 'canRegister'> &
  BrandedValues & { canRegister?: boolean };

export function useBrandedApp() {
  const { appConfig: settings } = useGetBrandedMobileAppConfig({ enabled: isBrandedApp });
  const brandedAppConfig: BrandedAppConfig =
    isBrandedApp && settings ? overlay(settings) : appConfig;
  const hasBrandedLogo = Boolean(
    brandedAppConfig.community_logo_light_url || brandedAppConfig.community_logo_dark_url,
  );
  return { isBrandedApp, brandedAppConfig, hasBrandedLogo };
}

function overlay({ config = {}, attachments }: BrandedMobileApp): BrandedAppConfig {
  const urlOf = (image: { signed_id: string } | null | undefined) =>
    getInlineAttachmentData(image?.signed_id, attachments)?.url ?? '';
  return {
    ...appConfig,
    // An answer that doesn't offer registration switches it off, whatever the build says.
    canRegister: config.can_register,
    termsOfServiceUrl: config.terms_of_service_url ?? appConfig.termsOfServiceUrl,
    customSignupUrl: config.custom_signup_url ?? appConfig.customSignupUrl,
    metaTrackingEnabled: config.meta_tracking_enabled,
    community_logo_light_url: urlOf(config.community_logo_light),
    community_logo_dark_url: urlOf(config.community_logo_dark),
    community_icon_light_url: urlOf(config.community_icon_light),
    community_icon_dark_url: urlOf(config.community_icon_dark),
  };
}
