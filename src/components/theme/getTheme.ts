import type { BrandedMobileApp } from '@/data/session/brandedRecords';

import { darkTheme, lightTheme, type Theme } from './theme';

export type BrandedColors = NonNullable<BrandedMobileApp['theme']>;

export function getTheme(isDark: boolean, branded?: BrandedColors): Theme {
  const stock = isDark ? darkTheme : lightTheme;
  if (!branded) return stock;

  const brand = isDark ? branded.brand_color_dark_mode : branded.brand_color_light_mode;
  const button = isDark ? branded.button_text_color_dark : branded.button_text_color_light;
  return {
    ...stock,
    background: { ...stock.background, brand: brand || stock.background.brand },
    labels: { ...stock.labels, button },
  };
}
