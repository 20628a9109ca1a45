/*
 * Paints the page's body in the root colour, while the button setter does nothing here.
 */
import type { SystemBars } from './types';

export const setRootBackgroundColor: SystemBars['setRootBackgroundColor'] = async (color) => {
  document.body.style.backgroundColor = color;
};

export const setNavigationBarButtons: SystemBars['setNavigationBarButtons'] = () => {};
