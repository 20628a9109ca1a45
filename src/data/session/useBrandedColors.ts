import { useEffect, useState } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import type { BrandedMobileApp } from './brandedRecords';
import { getBrandedMobileAppConfigUrl } from '@/api/urls/session';
import { isBrandedApp } from '@/config/brandedApp';

import type { BrandedColors } from '@/components/theme/getTheme';

/** The colours of a branded build, asked for once a run; other builds have none. */
export function useBrandedColors(): BrandedColors | undefined {
  const [colors, setColors] = useState<BrandedColors>();

  useEffect(() => {
    if (!isBrandedApp) return;
    fetchRequest<BrandedMobileApp>(getBrandedMobileAppConfigUrl(), undefined, true)
      .then((config) => setColors(config?.theme))
      .catch((error: unknown) => console.warn('Error fetching app config:', error));
  }, []);

  return colors;
}
