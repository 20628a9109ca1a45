import type { Page } from '@playwright/test';

/** Leaves the screen in front; those below it stay in the page, with buttons of the same name. */
export const goBack = (page: Page) =>
  page.getByLabel(/back$/i).filter({ visible: true }).last().click();
