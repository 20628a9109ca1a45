import type { ComponentType } from 'react';

type LoadSection = () => Promise<{ Section: ComponentType }>;

/** One entry a family of components; the page shows them in this order. */
export const kitSections: Record<string, LoadSection> = {
  typography: () => import('./sections/TypographySection'),
  buttons: () => import('./sections/ButtonsSection'),
  inputs: () => import('./sections/InputsSection'),
  stacks: () => import('./sections/StacksSection'),
};
