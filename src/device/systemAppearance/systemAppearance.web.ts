import type { SystemAppearance } from './types';

export const setRootBackgroundColor: SystemAppearance['setRootBackgroundColor'] = async (color) => {
  document.body.style.backgroundColor = color;
};

/** A browser has no navigation bar of its own under the page. */
export const setNavigationBarButtonStyle: SystemAppearance['setNavigationBarButtonStyle'] =
  async () => {};
