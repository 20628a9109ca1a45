/*
 * Lays a brand's colours for the current mode over the matching stock theme, leaving the stock
 * objects unchanged.
 */
import { darkTheme, lightTheme, type Theme } from './theme';

export type BrandedColors = {
  brand_color_light_mode?: string;
  brand_color_dark_mode?: string;
  button_text_color_light?: string;
  button_text_color_dark?: string;
};

export function getTheme(isDark: boolean, branded?: BrandedColors): Theme {
  const stock = isDark ? darkTheme : lightTheme;
  if (!branded) return stock;

  const brand = isDark ? branded.brand_color_dark_mode : branded.brand_color_light_mode;
  const button = isDark ? branded.button_text_color_dark : branded.button_text_color_light;
  // An empty brand colour falls back to the stock one; a missing button colour stays undefined, as
  // in the stock themes.
  return {
    ...stock,
    background: { ...stock.background, brand: brand || stock.background.brand },
    labels: { ...stock.labels, button },
  };
}
