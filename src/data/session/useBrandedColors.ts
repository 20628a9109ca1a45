import { isBrandedApp } from '@/config/brandedApp';

import { useGetBrandedMobileAppConfig } from './queries';

/** The colours of a branded build; other builds have none. */
export const useBrandedColors = () =>
  useGetBrandedMobileAppConfig({ enabled: isBrandedApp }).appConfig?.theme;
