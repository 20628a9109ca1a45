/*
 * Hands the root colour and the navigation bar's button style to Expo; only the colour setter
 * gives a promise.
 */
import { NavigationBar } from 'expo-navigation-bar';
import { setBackgroundColorAsync } from 'expo-system-ui';

import type { SystemBars } from './types';

export const setRootBackgroundColor: SystemBars['setRootBackgroundColor'] = setBackgroundColorAsync;

export const setNavigationBarButtons: SystemBars['setNavigationBarButtons'] = (style) =>
  NavigationBar.setStyle(style);
